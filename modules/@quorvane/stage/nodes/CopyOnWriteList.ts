/** A list that can change while a snapshot is iterated: it is copied before the change. */
export class CopyOnWriteList<T> {
  private items: T[] = [];
  private isShared = false;

  get length(): number {
    return this.items.length;
  }

  snapshot(): readonly T[] {
    this.isShared = true;
    return this.items;
  }

  at(index: number): T {
    return this.items[index];
  }

  indexOf(item: T): number {
    return this.items.indexOf(item);
  }

  insert(item: T, index: number): void {
    this.unshared().splice(index, 0, item);
  }

  remove(item: T): void {
    const index = this.items.indexOf(item);
    if (index >= 0) this.unshared().splice(index, 1);
  }

  private unshared(): T[] {
    if (this.isShared) this.items = this.items.slice();
    this.isShared = false;
    return this.items;
  }
}
