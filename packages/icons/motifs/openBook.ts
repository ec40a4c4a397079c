// The left page and the spine of an open book that is 14 wide and 12.25 high.
export const leftPage = 'M8 3.5C6.3 2.4 4 1.75 1 1.75v10.5c3 0 5.3.65 7 1.75'
export const spine = 'M8 3.5V14'
