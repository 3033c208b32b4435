import { Component } from '../../engine/component.ts';

export class velto_kfw_titleLv extends Component {}
