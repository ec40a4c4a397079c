// iOS stops an app about a second after somebody has left it or locked the phone. What was being sent then would read later
// that it has failed, though it has arrived. So the app asks for more time. With scenes, iOS calls no method of the delegate
// for it, but still sends the notification. Each request for time has to end, or iOS ends the app. Needed with every version.
const { insertInAppDelegate } = require('./insertCode')

const LISTEN = `    NotificationCenter.default.addObserver(
      self, selector: #selector(askForTimeToSend), name: UIApplication.willResignActiveNotification, object: nil)`

const ASK = `  private var timeToSend = UIBackgroundTaskIdentifier.invalid

  @objc private func askForTimeToSend() {
    endTimeToSend()
    timeToSend = UIApplication.shared.beginBackgroundTask(withName: "send") { [weak self] in
      self?.endTimeToSend()
    }
    perform(#selector(endTimeToSend), with: nil, afterDelay: 20)
  }

  @objc private func endTimeToSend() {
    NSObject.cancelPreviousPerformRequests(withTarget: self, selector: #selector(endTimeToSend), object: nil)
    guard timeToSend != .invalid else { return }
    UIApplication.shared.endBackgroundTask(timeToSend)
    timeToSend = .invalid
  }
`

module.exports = config => {
  const listening = insertInAppDelegate(
    config,
    'listen-for-leaving',
    /return super\.application\(application, didFinishLaunchingWithOptions/,
    LISTEN,
  )
  return insertInAppDelegate(listening, 'time-to-send', /public override func application\(/, ASK)
}
