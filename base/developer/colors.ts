/**
 * Holds the colours that the developer tools share, so their parts look alike.
 */
export const colors = {
  white: '#ffffff',
  black: '#000000',
  navy: '#0e286a',
  blue: '#379aff',
  link: '#0050c8',
  yellow: '#ffd43a',
  lightGrey: '#e8e8e8',
  frame: '#D3D3D3',
  buttonFrame: '#b8b8b8',
  grey: '#666666',
  logBackground: '#2d2a29',
  logCard: '#3a3a3c',
};
