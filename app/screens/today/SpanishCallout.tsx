/*
 * Decides whether to offer the Spanish articles, and draws the offer. The page must have loaded,
 * the stored preference must not be set yet, and the preferred language must start with "es". A
 * press opens the Discover screen and sets the preference, so the selector's new value takes the
 * callout away.
 */
import { Callout } from '@zelto/components/notices/Callout'
import { EsIcon } from '@zelto/icons/handDrawnIcons'
import { GutterView } from '@zelto/theme/GutterView'
import { messages } from '@zelto/translations/messages'
import { navigateToDiscoverScreen } from '../../navigation/screens'
import { setSeenSpanishCallout } from '../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectSeenSpanishCallout } from '../../store/slices/appPreferences'
import { selectPreferredLanguage } from '../../store/slices/user'
import { type SectionProps } from './useSectionLoad'

/** Tells patients whose language is Spanish about new articles in Spanish, until they press the button that leads there. */
export const SpanishCallout = ({ allLoaded }: SectionProps) => {
  const dispatch = useDispatch()
  const wasOpened = useSelector(selectSeenSpanishCallout)
  // A prefix test, so a regional code such as "es-MX" counts as well as plain "es".
  const readsSpanish = useSelector(selectPreferredLanguage).startsWith('es')
  // Stays below the hooks, which React needs in the same order on each render.
  if (!allLoaded || wasOpened || !readsSpanish) return null
  const openArticles = () => {
    navigateToDiscoverScreen()
    dispatch(setSeenSpanishCallout(true))
  }
  return (
    <GutterView fills={false}>
      <Callout
        intent="offer"
        icon={EsIcon}
        title={messages.spanishCalloutTitle}
        primaryActionProps={{ labelMessage: messages.spanishCalloutAction, onPress: openArticles }}
      />
    </GutterView>
  )
}
