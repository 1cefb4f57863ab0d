package tamsel.phone

import android.os.SystemClock
import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private val noted = mutableSetOf<String>()

/** What no package offers. Its iPhone twin is in ios/PhoneModule.swift. */
class PhoneModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TamselPhone")

    // Sleep included, and nobody can set it.
    Function("msSinceStart") {
      SystemClock.elapsedRealtime().toDouble()
    }

    // An update starts the script anew, but not the process.
    Function("noteOnce") { key: String ->
      noted.add(key)
    }

    AsyncFunction("forgetWebPages") {
      CookieManager.getInstance().removeAllCookies(null)
      CookieManager.getInstance().flush()
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)
  }
}
