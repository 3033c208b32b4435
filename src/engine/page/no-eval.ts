/** Lets the renderer run on web pages that forbid `eval`. */
import 'pixi.js/unsafe-eval';
