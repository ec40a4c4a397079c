/** The colour ramps, from light to dark. Everything coloured refers to them. */
const calcium = {
  100: 'rgb(226, 236, 243)',
  300: 'rgb(132, 170, 198)',
  500: 'rgb(84, 132, 164)',
  700: 'rgb(55, 97, 123)',
  900: 'rgb(22, 56, 76)',
}
const chlorine = {
  100: 'rgb(220, 243, 239)',
  300: 'rgb(109, 201, 178)',
  500: 'rgb(0, 156, 122)',
  700: 'rgb(1, 116, 85)',
  900: 'rgb(0, 82, 52)',
}

type Ramp<Name extends string, Steps> = { [Step in keyof Steps & number as `${Name}${Step}`]: string }

const ramp = <Name extends string, Steps extends Record<number, string>>(name: Name, steps: Steps) =>
  Object.fromEntries(Object.entries(steps).map(([step, value]) => [name + step, value])) as Ramp<Name, Steps>

export const color = {
  white: 'rgb(255, 255, 255)',
  black: 'rgb(0, 0, 0)',
  transparent: 'transparent',
  ...ramp('carbonGray', {
    100: 'rgb(249, 250, 251)',
    200: 'rgb(230, 232, 235)',
    300: 'rgb(214, 217, 221)',
    400: 'rgb(168, 174, 182)',
    500: 'rgb(140, 148, 157)',
    600: 'rgb(102, 109, 117)',
    700: 'rgb(89, 94, 101)',
    800: 'rgb(58, 61, 67)',
    900: 'rgb(36, 38, 43)',
  }),
  ...ramp('carbonNeutral', { 300: 'rgb(217, 217, 217)' }),
  ...ramp('oxygenBlue', {
    100: 'rgb(226, 246, 255)',
    300: 'rgb(158, 219, 255)',
    500: 'rgb(35, 175, 255)',
    700: 'rgb(34, 110, 173)',
    900: 'rgb(13, 70, 129)',
  }),
  // One ramp under two names.
  ...ramp('calciumBlue', calcium),
  ...ramp('calciumTeal', calcium),
  ...ramp('ironRed', {
    100: 'rgb(253, 215, 220)',
    300: 'rgb(252, 142, 135)',
    500: 'rgb(230, 66, 56)',
    700: 'rgb(186, 40, 41)',
    900: 'rgb(134, 9, 11)',
  }),
  ...ramp('phosphorousOrange', {
    100: 'rgb(255, 234, 204)',
    300: 'rgb(252, 176, 65)',
    500: 'rgb(255, 149, 0)',
    700: 'rgb(158, 75, 0)',
    900: 'rgb(127, 58, 5)',
  }),
  ...ramp('nitrogenPurple', {
    100: 'rgb(239, 231, 244)',
    300: 'rgb(193, 158, 212)',
    500: 'rgb(150, 97, 180)',
    700: 'rgb(104, 64, 148)',
    900: 'rgb(63, 47, 120)',
  }),
  ...ramp('magnesiumPink', {
    100: 'rgb(252, 228, 240)',
    300: 'rgb(249, 147, 197)',
    500: 'rgb(240, 39, 141)',
    700: 'rgb(203, 0, 113)',
    900: 'rgb(143, 1, 99)',
  }),
  ...ramp('hydrogenGreen', {
    100: 'rgb(199, 237, 210)',
    300: 'rgb(111, 211, 148)',
    500: 'rgb(0, 172, 71)',
    700: 'rgb(1, 113, 36)',
    900: 'rgb(0, 69, 22)',
  }),
  ...ramp('chlorineGreen', chlorine),
  // A misspelt name that some callers use.
  ...ramp('clorineGreen', chlorine),
}
