package com.corvessa.creativekit

import android.app.PendingIntent
import android.content.Intent
import android.net.Uri
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import org.json.JSONObject

private const val SNAPCHAT = "com.snapchat.android"
private const val STICKER_SIZE_DP = 250

/** Snapchat takes the sticker in an intent for its Creative Kit URL. */
class CreativeKitModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CreativeKit")

    AsyncFunction("openCamera") { clientID: String, stickerUri: String, attachmentUrl: String ->
      val activity = appContext.throwingActivity
      val sticker = JSONObject()
        .put("uri", stickerUri)
        .put("posX", 0.5)
        .put("posY", 0.5)
        .put("widthDp", STICKER_SIZE_DP)
        .put("heightDp", STICKER_SIZE_DP)
      // Snapchat learns from the creator of this intent which app is calling.
      val caller = PendingIntent.getActivity(activity, 0, Intent(), PendingIntent.FLAG_IMMUTABLE)
      val intent = Intent(Intent.ACTION_SEND)
        .setPackage(SNAPCHAT)
        .setDataAndType(Uri.parse("snapchat://creativekit/camera"), "image/*")
        .addFlags(Intent.FLAG_ACTIVITY_NEW_TASK or Intent.FLAG_ACTIVITY_CLEAR_TOP)
        .putExtra("CLIENT_ID", clientID)
        .putExtra("RESULT_INTENT", caller)
        .putExtra("sticker", sticker.toString())
        .putExtra("attachmentUrl", attachmentUrl)

      activity.grantUriPermission(SNAPCHAT, Uri.parse(stickerUri), Intent.FLAG_GRANT_READ_URI_PERMISSION)
      activity.startActivity(intent)
    }
  }
}
