/** Pictures of the players in a ranking, ordered by rank. */
export default `cat-face dog-face panda koala fox lion tiger-face cow-face pig-face frog monkey-face chicken penguin owl
  wolf boar horse-face unicorn bear polar-bear rabbit-face mouse-face hamster dragon-face baby-chick duck turtle octopus
  whale dolphin butterfly lady-beetle snail robot alien ghost clown-face cowboy-hat-face nerd-face sleeping-face
  smiling-face-with-sunglasses hugging-face thinking-face face-with-monocle zany-face star-struck jack-o-lantern
  snowman teddy-bear crown`.split(/\s+/);
