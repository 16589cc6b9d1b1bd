import type { Task } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';

export function reportOrder(type: 'create' | 'complete', { type: taskId, group: taskGroup }: Task): void {
  service('sdks').analytics.event('game:merge:tasks', { type, taskId, taskGroup });
}
