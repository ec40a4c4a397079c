// Videos in a browser. Phones have index.tsx instead.

import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLoadableSource } from '../pictureSource'
import type { VideoProps } from './types'

export type { VideoProps, VideoSource } from './types'

const styles = StyleSheet.create({ fill: { flex: 1 } })

/** Plays a video where it is, with the browser's controls. Some browsers only play it once the person presses it. */
export const Video = ({ name, source, loading, error }: VideoProps) => {
  // Never set back to "loading": for another video, the caller has to give this component another `key` (see `VideoProps`).
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading')
  // Always an address: in a browser, an asset of the app isn't imported as a number. Undefined while the video has to be fetched
  // first, because its request needs headers.
  const loadableSource = useLoadableSource(source) as { uri: string } | undefined
  return (
    <View style={styles.fill}>
      {loadableSource && status !== 'failed' && (
        <video
          src={loadableSource.uri}
          aria-label={name}
          autoPlay
          controls
          playsInline
          // Later events only come once the video plays, which some browsers leave to the person.
          onLoadedMetadata={() => setStatus('ready')}
          onError={() => setStatus('failed')}
          style={{
            position: 'absolute',
            width: '100%',
            height: '100%',
            visibility: status === 'ready' ? 'visible' : 'hidden',
          }}
        />
      )}
      {status !== 'ready' && (
        <View style={StyleSheet.absoluteFill}>{status === 'failed' ? error : loading}</View>
      )}
    </View>
  )
}
