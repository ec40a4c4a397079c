/*
 * Holds the sizes and colours for showing health readings and activities, in one flat object where
 * the beginning of a key tells its group. Colours are taken from `color`. Sizes are partly
 * references to `primitives` and partly plain numbers, so a change to the primitives moves only
 * some of them.
 */
import { color } from '../color'
import { primitives } from '../primitives'

/**
 * Solid and light colours come in pairs, but one can't be derived from the other's name. Glucose
 * pairs the steps 300 and 100, the other readings 500 and 100, and symptoms even combine two
 * different greens. The glucose radius of 100 is far more than half of the container height of 34,
 * which is 17, so a box of that height gets fully round ends.
 */
export const biomarkers = {
  meterTextLineHeight: primitives.fontSize7,

  glucoseReadingTitleText: primitives.fontSize9,
  glucoseReadingContentTextSize: primitives.fontSize5,
  glucoseSolidColor: color.ironRed300,
  glucoseLightColor: color.ironRed100,
  glucoseReadingContainerPadding: 20,
  glucoseReadingContainerTopPadding: primitives.space8,
  glucoseReadingTitleContainerMarginBottom: primitives.space8,
  glucoseReadingReadingContainer: primitives.space7,
  glucoseReadingMarginVertical: primitives.space2,
  glucoseReadingSpaceContainerHeight: primitives.space7,
  glucoseMeasurementContainerBorderWidth: 1,
  glucoseMeasurementContainerHeight: 34,
  glucoseMeasurementContainerMargin: 8,
  glucoseMeasurementSegmentContainerBorderWidth: 1,
  glucoseMeasurementBorderRadius: 100,
  glucoseMeasurementHighlightedColor: color.oxygenBlue700,
  glucoseMeasurementSegmentTextSize: 14,
  glucoseMeasurementSegmentTextLineHeight: 18,

  activitiesMetaTextFontColor: color.carbonGray600,
  activitiesTypeTextFontColor: color.carbonGray800,
  activitiesValueTextFontColor: color.carbonGray900,
  activitiesUnitTextFontColor: color.carbonGray600,
  activitiesHeaderMargin: 20,
  activitiesPadding: 20,
  activitiesBorderRadius: 20,
  activitiesBorderWidth: 1,
  activitiesHeaderTextFontSize: 20,
  activitiesSectionSpacerMargin: 24,
  activitiesMoreButtonMargin: 20,
  activitiesMetaTextFontSize: 14,
  activitiesTypeTextFontSize: 16,
  activitiesValueTextFontSize: 24,
  activitiesUnitTextFontSize: 14,
  activitiesBackgroundColor: color.white,
  activitiesBorderColor: color.calciumBlue100,
  activitiesInnerPadding: 4,

  bloodPressureSolidColor: color.nitrogenPurple500,
  bloodPressureLightColor: color.nitrogenPurple100,

  ketonesSolidColor: color.oxygenBlue500,
  ketonesLightColor: color.oxygenBlue100,

  symptomsSolidColor: color.chlorineGreen500,
  symptomsLightColor: color.hydrogenGreen100,

  weightSolidColor: color.phosphorousOrange500,
  weightLightColor: color.phosphorousOrange100,

  activityEmptyPaddingVertical: 32,

  biotrackerIconSpacingSmall: 3,
  biotrackerIconSpacingMedium: 4,
  biotrackerTitleFontSize: 16,
  biotrackerSubtitleFontSize: 14,
  biotrackerProgressFontColor: color.carbonGray900,
}
