import type { Task } from '@quorvane/tesselix/engine';
import type { Sdks } from '../../../common/services/Sdks';
import { service } from '../../../meta/components/helpers/services';

export function reportOrder(type: 'create' | 'complete', { type: taskId, group: taskGroup }: Task): void {
  service<Sdks>('sdks').analytics.event('game:merge:tasks', { type, taskId, taskGroup });
}
