/** Turns the camera off. */
export const stopAllTracks = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop()
}
