import { Component } from '../../engine/component.ts';

/** Has no behaviour, and no scene uses it. */
export class velto_kfw_titleLv extends Component {}
