// Push: app.config.js puts these methods into the AppDelegate. The client is called by name, so no header is needed.

// The client starts with the app's script. Until then the notification whose tap opened the app waits in its queue.
public override func application(
  _ application: UIApplication,
  willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
) -> Bool {
  if let tapped = launchOptions?[.remoteNotification] {
    let client = NSClassFromString("RCTJPushEventQueue") as? NSObject.Type
    let events = client?.perform(NSSelectorFromString("sharedInstance"))?.takeUnretainedValue() as? NSObject
    (events?.value(forKey: "_notificationQueue") as? NSMutableArray)?.add(tapped)
  }
  return super.application(application, willFinishLaunchingWithOptions: launchOptions)
}

public override func application(
  _ application: UIApplication,
  didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
) {
  callPush("registerDeviceToken:", deviceToken)
  super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
}

@objc(jpushNotificationCenter:willPresentNotification:withCompletionHandler:)
func pushArrived(_ center: UNUserNotificationCenter, _ notification: UNNotification, _ done: @escaping (Int) -> Void) {
  handOver(notification, "J_APNS_NOTIFICATION_ARRIVED_EVENT")
  done(Int(UNNotificationPresentationOptions([.banner, .list, .sound]).rawValue))
}

@objc(jpushNotificationCenter:didReceiveNotificationResponse:withCompletionHandler:)
func pushOpened(_ center: UNUserNotificationCenter, _ response: UNNotificationResponse, _ done: @escaping () -> Void) {
  handOver(response.notification, "J_APNS_NOTIFICATION_OPENED_EVENT")
  done()
}

// The client's protocol demands these two. Objective-C may pass nil, and the status is an NSUInteger.
@objc(jpushNotificationCenter:openSettingsForNotification:)
func pushSettingsOpened(_ center: UNUserNotificationCenter, _ notification: UNNotification?) {}

@objc(jpushNotificationAuthorization:withInfo:)
func pushAuthorized(_ status: UInt, _ info: NSDictionary?) {}

// The client sends its own messages here whether or not the method exists. The app has no use for them.
@objc(networkDidReceiveMessage:)
func pushMessage(_ message: Notification) {}

private func handOver(_ notification: UNNotification, _ event: String) {
  let payload = notification.request.content.userInfo
  callPush("handleRemoteNotification:", payload)
  NotificationCenter.default.post(name: Notification.Name(event), object: payload)
}

private func callPush(_ method: String, _ argument: Any) {
  _ = (NSClassFromString("JPUSHService") as? NSObject.Type)?.perform(NSSelectorFromString(method), with: argument)
}
