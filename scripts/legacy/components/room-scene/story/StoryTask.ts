import type { Component } from '@quorvane/stage';
import type { TaskActionRequest } from '#scripts/meta/modules/meta-tasks/startTask';
import type { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';

/** What a scene of the story is played for: a task of the room, or a timed event. */
export interface StoryTask extends TaskActionRequest {
  eventName?: string;
}

/** The component that plays a scene. */
export interface StoryStage extends Component {
  readonly itemsManager: itemsManagerMetaComponent | null;
}

/** The task is over with the scene, or when the scene calls `end` before that. */
export type StoryScene = (task: StoryTask, stage: StoryStage, end: () => void) => unknown;
