/** Lets the renderer work, though slower, on sites whose security policy forbids `eval`. */
import 'pixi.js/unsafe-eval';
