package app.quenlo.webpages

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the app's web views keep: `src/platform/forgetVisitor.ts`. */
class WebPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebPages")

    AsyncFunction("forgetVisitor") {
      WebStorage.getInstance().deleteAllData()
      val cookies = CookieManager.getInstance()
      cookies.removeAllCookies(null)
      cookies.flush() // else they are back when the app ends right after
    }.runOnQueue(Queues.MAIN)
  }
}
