/*
 * Shows the app's buttons, error notices, loading states, banners, spacing and pager. Fixed
 * samples sit beside small wrappers that hold just enough state to let a component change: a load
 * that is tried again, a refresh flag, a banner that returns, the current page. No real request is
 * made, as the one load is a wait.
 */
import AppButton, { type AppButtonProps } from '@zelto/app/components/buttons/AppButton'
import FooterBar from '@zelto/app/components/layout/FooterBar'
import { LoadedPage } from '@zelto/app/components/layout/LoadedPage'
import { Pager } from '@zelto/app/components/layout/Pager'
import SpacedColumn from '@zelto/app/components/layout/SpacedColumn'
import SpacedStack from '@zelto/app/components/layout/SpacedStack'
import ErrorBox from '@zelto/app/components/notices/ErrorBox'
import ErrorOverlay from '@zelto/app/components/notices/ErrorOverlay'
import PATabLoadingOverlay from '@zelto/app/components/notices/PATabLoadingOverlay'
import { Banner, type BannerAlert } from '@zelto/app/screens/banner/Banner'
import { PrivacyPolicyLink } from '@zelto/components/links/PrivacyPolicyLink'
import { SafeAreaProvider } from '@zelto/platform/safeArea'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { wait } from '@zelto/utils/wait'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * as const keeps the literal names, where a plain array would widen them to string.
 */
const TYPES = ['primary', 'secondary', 'secondaryDanger', 'dailyTrackingEnter', 'plainText'] as const
// For pictures and dark ground.
const LIGHT_TYPES = ['primaryLight', 'secondaryLight'] as const

const styles = StyleSheet.create({
  buttons: { gap: 8, padding: 8, width: '100%' },
  dark: { backgroundColor: Colors.calciumBlue900 },
  screen: { width: '100%', height: 420 },
  pages: { width: '100%', height: 80 },
  banner: { width: '100%', height: 140, overflow: 'hidden' },
  box: { width: 40, height: 40, backgroundColor: Colors.oxygenBlue500 },
})

const SAVED: BannerAlert = { type: 'success', message: 'Your goal has been updated' }
const FAILED: BannerAlert = {
  type: 'error',
  message:
    'There was an issue activating your account. Please try again, and if this continues, contact us at support@zelto.example.',
}

const LONG = 'Send my readings of the past two weeks to my care team'

/**
 * The spread comes last, so a sample overrides the label: labelMessage={undefined} with
 * label={LONG} leaves the long text alone. The dark ground is chosen by comparing the arrays by
 * identity, so a copy of LIGHT_TYPES in the outer list would lose it.
 */
const Buttons = (state: AppButtonProps) =>
  [TYPES, LIGHT_TYPES].map(types => (
    <View key={types[0]} style={[styles.buttons, types === LIGHT_TYPES && styles.dark]}>
      {types.map(type => (
        <AppButton key={type} type={type} labelMessage={messages.continue} {...state} />
      ))}
    </View>
  ))

/** Three seconds of loading, which fail the first time. */
const Loading = () => {
  // A ref, since the count must outlive a render but shouldn't cause one. It begins at 0 again
  // when the sample is mounted anew.
  const tries = useRef(0)
  const load = useLoad(async () => {
    await wait(3000)
    // The count is compared first and raised afterwards: the first try has 0 > 0 and gives false,
    // the next has 1 > 0 and gives the text.
    return tries.current++ > 0 && 'The page'
  })
  // What useLoad returns is handed over whole. The children check data themselves, because JSX
  // evaluates them even while the page is loading or has failed.
  return (
    <View style={styles.screen}>
      <LoadedPage {...load}>{load.data && <AppText>{load.data}</AppText>}</LoadedPage>
    </View>
  )
}

/**
 * Each refresh flips the flag and loads nothing, so isRefreshing stays set until onRefresh is
 * called again.
 */
const Refreshable = () => {
  const [isRefreshing, setRefreshing] = useState(false)
  return (
    <View style={styles.screen}>
      <ErrorOverlay isRefreshing={isRefreshing} onRefresh={() => setRefreshing(is => !is)} />
    </View>
  )
}

/** A banner that comes back as soon as it has gone. */
const LastingBanner = ({ alert }: { alert: BannerAlert }) => {
  // Serves as the banner's key: closing raises it from 0 to 1, so React drops the old Banner with
  // its state and mounts a fresh one. With a constant key, the closed banner would stay.
  const [times, setTimes] = useState(0)
  return (
    <SafeAreaProvider style={styles.banner}>
      <Banner key={times} alert={alert} onClosed={() => setTimes(times + 1)} />
    </SafeAreaProvider>
  )
}

const Pages = ({ isSwipeable }: { isSwipeable?: boolean }) => {
  // The middle page of three, so at the start there is a neighbour on both sides.
  const [page, setPage] = useState(1)
  // Two ways lead to setPage: the pager's own onPageChange, and the button on a page. The
  // remainder wraps round: on index 2, (2 + 1) % 3 is 0, the first page. The 3 here and in the
  // label must match the length of the list.
  return (
    <View style={styles.pages}>
      <Pager page={page} onPageChange={setPage} isSwipeable={isSwipeable}>
        {[0, 1, 2].map(index => (
          <AppButton
            key={index}
            label={`Page ${index + 1} of 3: show the next one`}
            onPress={() => setPage((index + 1) % 3)}
          />
        ))}
      </Pager>
    </View>
  )
}

/**
 * Shared by three layouts; keys have to be unique only among the children of one parent.
 */
const boxes = ['a', 'b', 'c'].map(key => <View key={key} style={styles.box} />)

export const appWidgets: Page = {
  title: 'App: buttons, errors, spacing',
  largestFont: 1.4,
  samples: {
    // A state given here reaches seven buttons through Buttons, five on plain ground and two on
    // dark.
    AppButton: () => <Buttons />,
    'AppButton, disabled': () => <Buttons isDisabled />,
    'AppButton, loading': () => <Buttons isLoading />,
    'AppButton, long label': () => <Buttons labelMessage={undefined} label={LONG} />,
    'ErrorOverlay: a press on the first button changes it': () => <Refreshable />,
    'ErrorOverlay without refresh, with a long message': () => (
      <View style={styles.screen}>
        <ErrorOverlay message="Your readings could not be loaded. Please check your connection and try again." />
      </View>
    ),
    'LoadedPage: loads again by "Try Again"': () => <Loading />,
    // An overlay needs a parent with a size, which the box provides.
    PATabLoadingOverlay: () => (
      <View style={styles.screen}>
        <PATabLoadingOverlay />
      </View>
    ),
    'Banner: success': () => <LastingBanner alert={SAVED} />,
    'Banner: error, with a long text': () => <LastingBanner alert={FAILED} />,
    ErrorBox: () => (
      <ErrorBox error="Your user name or password is incorrect.">
        <AppText>{LONG}</AppText>
      </ErrorBox>
    ),
    // The first bar holds two buttons, the compact one a bare text.
    FooterBar: () => (
      <>
        <FooterBar>
          <AppButton type="secondary" labelMessage={messages.cancel} />
          <AppButton labelMessage={messages.submit} />
        </FooterBar>
        <FooterBar isCompact>
          <AppText message={messages.submit} />
        </FooterBar>
      </>
    ),
    'SpacedStack, SpacedStack as a row, SpacedColumn': () => (
      <>
        <SpacedStack>{boxes}</SpacedStack>
        <SpacedStack flexDirection="row" space={8}>
          {boxes}
        </SpacedStack>
        <SpacedColumn size={30}>{boxes}</SpacedColumn>
      </>
    ),
    'Pager: swipe, or press the button': () => <Pages />,
    'Pager without swiping': () => <Pages isSwipeable={false} />,
    PrivacyPolicyLink: () => <PrivacyPolicyLink />,
  },
}
