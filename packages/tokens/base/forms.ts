import { color } from '../color'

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
  dynamicFormsQuestionSubitemBackground: color.carbonGray100,
  dynamicFormsQuestionSubitemBorderColor: color.carbonGray300,
  dynamicFormsQuestionSubitemBorderWidth: 1,
  dynamicFormsQuestionSubitemBorderRadius: 10,

  choiceQuestionItemTextFontWeight: '400',
}
