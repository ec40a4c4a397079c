/*
 * Holds the fixed spaces, text sizes and colours of forms and their questions.
 */
import { color } from '../color'

/**
 * The page header has two font sizes, 32 and 24 for mobile, but a single line height of 40, which
 * is enough for both.
 */
export const forms = {
  questionItemHeadingBorderColor: color.carbonGray300,

  dynamicFormsPageDescriptionSpacing: 14,
  dynamicFormsPageHeaderFontSize: 32,
  dynamicFormsMobilePageHeaderFontSize: 24,
  dynamicFormsPageHeaderLineHeight: 40,
  dynamicFormsPageInfoSpacing: 24,
  dynamicFormsSectionInfoSpacing: 20,
  dynamicFormsSectionDescriptionSpacing: 12,
  dynamicFormsQuestionSpacing: 24,
  dynamicFormsQuestionSubitemBackground: color.white,
  dynamicFormsQuestionSubitemBorderColor: color.calciumBlue100,
  dynamicFormsQuestionSubitemBorderWidth: 1,
  dynamicFormsQuestionSubitemBorderRadius: 20,

  choiceQuestionItemTextFontWeight: '400',
}
