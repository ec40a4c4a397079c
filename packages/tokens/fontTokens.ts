import { SANS, WEB_SANS } from './fonts'

type FontFamilies<Prefix extends string> = {
  [Key in `${Prefix}FontFamily${'' | 'Android' | 'Web'}`]: string
}

/** The three tokens of a font family, one for each kind of platform. */
export const fontFamilies = <Prefix extends string>(prefix: Prefix, web = WEB_SANS) =>
  ({
    [`${prefix}FontFamily`]: SANS,
    [`${prefix}FontFamilyAndroid`]: SANS,
    [`${prefix}FontFamilyWeb`]: web,
  }) as FontFamilies<Prefix>
