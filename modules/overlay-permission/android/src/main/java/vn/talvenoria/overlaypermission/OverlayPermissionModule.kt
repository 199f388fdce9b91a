package vn.talvenoria.overlaypermission

import android.content.Intent
import android.net.Uri
import android.provider.Settings
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val REQUEST_CODE = 4711

/** Opens the system's page for drawing over other apps, and answers with what the user chose there. */
class OverlayPermissionModule : Module() {
  private var waiting: Promise? = null

  override fun definition() = ModuleDefinition {
    Name("OverlayPermission")

    AsyncFunction("ask") { promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val activity = appContext.currentActivity
      if (activity == null || Settings.canDrawOverlays(context)) {
        promise.resolve(Settings.canDrawOverlays(context))
        return@AsyncFunction
      }
      waiting?.resolve(false)
      waiting = promise
      val page = Intent(
        Settings.ACTION_MANAGE_OVERLAY_PERMISSION,
        Uri.parse("package:${context.packageName}"),
      )
      activity.startActivityForResult(page, REQUEST_CODE)
    }

    OnActivityResult { _, payload ->
      if (payload.requestCode == REQUEST_CODE) {
        val context = appContext.reactContext
        waiting?.resolve(context != null && Settings.canDrawOverlays(context))
        waiting = null
      }
    }
  }
}
