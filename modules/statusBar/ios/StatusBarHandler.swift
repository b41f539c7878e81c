import ExpoModulesCore
import UIKit

/// iOS 27 no longer lets an app from Xcode 27 colour the status bar: it asks the window's controller for the colours.
/// From 0.88 on React Native brings such a controller, but react-native-screens (4.31 still) answers in its place, with
/// dark signs on any header. This one can go once it leaves that.
public final class StatusBarHandler: ExpoReactDelegateHandler {
  public override func createRootViewController() -> UIViewController? {
    takeOrders()
    return MainActor.assumeIsolated {
      let controller = StatusBarController()
      StatusBarController.front = controller
      return controller
    }
  }
}

private final class StatusBarController: UIViewController {
  static weak var front: StatusBarController?
  // the script tells only what changes: a controller that comes later has to know it, too
  static var style = UIStatusBarStyle.default
  static var isHidden = false

  override var preferredStatusBarStyle: UIStatusBarStyle { Self.style }
  override var prefersStatusBarHidden: Bool { Self.isHidden }
  // the screens within would answer for themselves, and know nothing of what the script wants
  override var childForStatusBarStyle: UIViewController? { nil }
  override var childForStatusBarHidden: UIViewController? { nil }

  static func redraw(_ isAnimated: Bool) {
    UIView.animate(withDuration: isAnimated ? 0.3 : 0) { front?.setNeedsStatusBarAppearanceUpdate() }
  }
}

/// Hears what the script wants, in place of the part of React Native that would tell iOS in vain. The orders come on a
/// thread of their own, so this is no method of the controller, which belongs to the main one.
private func takeOrders() {
  let setStyle: @convention(block) (AnyObject, String?, Bool) -> Void = { _, name, isAnimated in
    DispatchQueue.main.async {
      StatusBarController.style =
        name == "light-content" ? .lightContent : name == "dark-content" ? .darkContent : .default
      StatusBarController.redraw(isAnimated)
    }
  }
  let setHidden: @convention(block) (AnyObject, Bool, String?) -> Void = { _, isHidden, animation in
    DispatchQueue.main.async {
      StatusBarController.isHidden = isHidden
      StatusBarController.redraw(animation != "none")
    }
  }
  replace("setStyle:animated:", by: unsafeBitCast(setStyle, to: AnyObject.self))
  replace("setHidden:withAnimation:", by: unsafeBitCast(setHidden, to: AnyObject.self))
}

private func replace(_ name: String, by block: AnyObject) {
  guard let method = class_getInstanceMethod(NSClassFromString("RCTStatusBarManager"), NSSelectorFromString(name))
  else { return }
  method_setImplementation(method, imp_implementationWithBlock(block))
}
