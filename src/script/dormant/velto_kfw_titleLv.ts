import { Component } from '../../engine/component.ts';

/** Marks a node, and does nothing. */
export class velto_kfw_titleLv extends Component {}
