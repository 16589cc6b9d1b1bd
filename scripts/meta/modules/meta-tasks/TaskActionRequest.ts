/** What a story task hands to the one who plays its scene. */
export interface TaskActionRequest {
  name?: string;
  taskId?: number;
  isAnimateApproval?: boolean;
  /** Called once, when the scene is over: pays and completes the task. */
  onEnd?(result?: TaskActionResult): void;
}

export interface TaskActionResult {
  /** The scene completes the task itself. */
  onlyTakeResource?: boolean;
}
