// Videos on phones. Browsers have index.web.tsx instead.

import { useVideoPlayer, type VideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video'
import { type RefObject, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { runWhenVisible } from '../appState'
import { readLanguages } from '../languages'
import { spokenLanguage } from '../languages/spokenLanguage'
import { platformName } from '../name'
import type { VideoProps } from './types'

export type { VideoProps, VideoSource } from './types'

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { opacity: 0 } })

/**
 * Shows a video's captions in the phone's language, or else its first ones, until the person hides them. expo-video shows none by
 * itself, not even on phones that are set to show them.
 */
const showCaptions = (player: VideoPlayer) =>
  // This event comes once for each video. Another one, about the available captions, comes on Android also when they are hidden.
  player.addListener('sourceLoad', ({ availableSubtitleTracks: tracks }) => {
    const language = spokenLanguage(readLanguages())
    player.subtitleTrack = tracks.find(track => track.language.startsWith(language)) ?? tracks[0] ?? null
  })

/** Starts a video on Android, where it is. Returns a function that cancels a start that hasn't happened yet. */
const playInPlace = (player: VideoPlayer) =>
  // A video that has loaded in the background must not begin to sound in a locked phone. iOS itself prevents that.
  runWhenVisible(() => player.play())

/**
 * The full-screen player of iOS can only open from a view that is on screen already. No event reports that, so the player waits for
 * longer than a phone needs to show the view.
 */
const FULL_SCREEN_DELAY_MS = 300

/** Starts a video on iOS, in the full-screen player. Returns a function that cancels a start that hasn't happened yet. */
const playInFullScreen = (player: VideoPlayer, view: RefObject<VideoView | null>) => {
  const timer = setTimeout(() => {
    player.play()
    void view.current?.enterFullscreen()
  }, FULL_SCREEN_DELAY_MS)
  return () => clearTimeout(timer)
}

const useVideoStatus = (player: VideoPlayer) => {
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading')
  useEffect(() => {
    const update = (playerStatus: VideoPlayerStatus) => {
      if (playerStatus === 'error') setStatus('failed')
      // A video stays ready: if it has to load again in the middle, the player itself shows that.
      if (playerStatus === 'readyToPlay') setStatus('ready')
    }
    update(player.status)
    const subscription = player.addListener('statusChange', event => update(event.status))
    return () => subscription.remove()
  }, [player])
  return status
}

/**
 * Plays a video as soon as it has loaded. On iOS it opens in the system's full-screen player, and closing that player closes the
 * video. On Android it plays where it is.
 */
export const Video = ({ name, source, onClose, loading, error }: VideoProps) => {
  const view = useRef<VideoView>(null)
  const isFullScreen = useRef(false)
  const player = useVideoPlayer(source, showCaptions)
  const status = useVideoStatus(player)

  useEffect(() => {
    if (status !== 'ready') return
    return platformName === 'android' ? playInPlace(player) : playInFullScreen(player, view)
  }, [status, player])

  useEffect(() => {
    // The full-screen player would cover the error.
    if (status === 'failed' && isFullScreen.current) void view.current?.exitFullscreen()
  }, [status])

  return (
    <View style={styles.fill}>
      <VideoView
        ref={view}
        player={player}
        accessibilityLabel={name}
        contentFit="contain"
        onFullscreenEnter={() => {
          isFullScreen.current = true
        }}
        onFullscreenExit={() => {
          isFullScreen.current = false
          // On Android the video goes on in its place, and after a failure the error is shown there.
          if (platformName === 'ios' && status !== 'failed') onClose()
        }}
        style={[styles.fill, status !== 'ready' && styles.hidden]}
      />
      {status !== 'ready' && (
        <View style={StyleSheet.absoluteFill}>{status === 'failed' ? error : loading}</View>
      )}
    </View>
  )
}
