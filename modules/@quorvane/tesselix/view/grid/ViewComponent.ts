import { Component } from '@quorvane/stage';

/** Base of everything that shows a part of a board. */
export abstract class ViewComponent extends Component {}
