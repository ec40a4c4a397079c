// Videos on phones. Browsers have index.web.tsx instead.

import { useVideoPlayer, type VideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { runWhenVisible } from '../appState'
import { platformName } from '../name'
import type { VideoProps } from './types'

export type { VideoProps, VideoSource } from './types'

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { opacity: 0 } })

/** The full-screen player of iOS can only open from a view that is on screen already. */
const FULL_SCREEN_DELAY_MS = 300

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
  const player = useVideoPlayer(source)
  const status = useVideoStatus(player)

  useEffect(() => {
    if (status !== 'ready') return
    // A video that has loaded in the background must not begin to sound in a locked phone. iOS itself prevents that.
    if (platformName === 'android') return runWhenVisible(() => player.play())
    const timer = setTimeout(() => {
      player.play()
      void view.current?.enterFullscreen()
    }, FULL_SCREEN_DELAY_MS)
    return () => clearTimeout(timer)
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
