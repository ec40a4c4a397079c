/** The path of a drop, 16.5 wide and 23.7 high. It follows an "M" with the position of the tip. */
export const drop = 'c3.6 4.6 8.25 9.7 8.25 15.4a8.25 8.25 0 0 1-16.5 0c0-5.7 4.65-10.8 8.25-15.4z'
