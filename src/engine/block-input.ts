import { Component } from './component.ts';

/** Keeps touches from everything below its node. */
export class BlockInput extends Component {}
