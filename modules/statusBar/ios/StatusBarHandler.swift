import ExpoModulesCore
import UIKit

/// iOS 27 no longer lets an app from Xcode 27 colour the status bar: it asks the window's controller for the colours.
/// React Native brings such a controller from 0.88 on; until then it is this one.
public final class StatusBarHandler: ExpoReactDelegateHandler {
  public override func createRootViewController() -> UIViewController? {
    MainActor.assumeIsolated {
      let controller = StatusBarController()
      controller.takeOrders()
      return controller
    }
  }
}

private final class StatusBarController: UIViewController {
  private var style = UIStatusBarStyle.default
  private var isHidden = false

  override var preferredStatusBarStyle: UIStatusBarStyle { style }
  override var prefersStatusBarHidden: Bool { isHidden }
  // the screens within would answer for themselves, and know nothing of what the script wants
  override var childForStatusBarStyle: UIViewController? { nil }
  override var childForStatusBarHidden: UIViewController? { nil }

  /// Hears what the script wants, in place of the part of React Native that would tell iOS in vain.
  func takeOrders() {
    let setStyle: @convention(block) (AnyObject, String?, Bool) -> Void = { [weak self] _, name, isAnimated in
      DispatchQueue.main.async {
        self?.style = name == "light-content" ? .lightContent : name == "dark-content" ? .darkContent : .default
        self?.redraw(isAnimated)
      }
    }
    let setHidden: @convention(block) (AnyObject, Bool, String?) -> Void = { [weak self] _, isHidden, animation in
      DispatchQueue.main.async {
        self?.isHidden = isHidden
        self?.redraw(animation != "none")
      }
    }
    replace("setStyle:animated:", by: unsafeBitCast(setStyle, to: AnyObject.self))
    replace("setHidden:withAnimation:", by: unsafeBitCast(setHidden, to: AnyObject.self))
  }

  private func redraw(_ isAnimated: Bool) {
    UIView.animate(withDuration: isAnimated ? 0.3 : 0) { self.setNeedsStatusBarAppearanceUpdate() }
  }
}

private func replace(_ name: String, by block: AnyObject) {
  guard let method = class_getInstanceMethod(NSClassFromString("RCTStatusBarManager"), NSSelectorFromString(name))
  else { return }
  method_setImplementation(method, imp_implementationWithBlock(block))
}
