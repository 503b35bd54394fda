// The colours that signs have in common: those of the screens on which they stand.
export const paint = {
  paper: '#fff8ea', ink: '#5a3a2a', line: '#d9b98e', fold: '#ddb889',
  orange: '#ff9138', teal: '#4fb8a3', coral: '#ec6a55', rose: '#f2708f', gold: '#ffc62e', sky: '#62b2e6', leaf: '#7cc24a', plum: '#6a5a7c',
  wood: '#c98b5a', steel: '#c3c7d6',
}
