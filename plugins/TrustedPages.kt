import android.graphics.Bitmap
import android.view.View
import android.webkit.GeolocationPermissions
import android.webkit.PermissionRequest
import android.webkit.WebChromeClient
import com.facebook.react.R
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewWrapper

/**
 * Takes the place of the library's web views, which let every page use the camera and the position as soon as the
 * application may. Here only those pages may whose origins stand in the view's `nativeID`.
 */
class TrustedPages : ReactPackage {
  override fun createViewManagers(reactContext: ReactApplicationContext): List<ViewManager<in Nothing, in Nothing>> =
    listOf(TrustingManager())
}

private class TrustingManager : RNCWebViewManager() {
  /** Some properties bring a new client of the library's. The page loads only after all of them. */
  override fun onAfterUpdateTransaction(view: RNCWebViewWrapper) {
    val page = view.webView
    val client = page.webChromeClient
    if (client != null && client !is TrustingClient) page.webChromeClient = TrustingClient(page, client)
    super.onAfterUpdateTransaction(view)
  }
}

private class TrustingClient(page: RNCWebView, private val videos: WebChromeClient) : RNCWebChromeClient(page) {
  private fun trusts(origin: String): Boolean {
    val trusted = (mWebView.parent as? View)?.getTag(R.id.view_tag_native_id) as? String ?: return false
    return origin.trimEnd('/') in trusted.split(' ')
  }

  override fun onPermissionRequest(request: PermissionRequest) {
    if (trusts(request.origin.toString())) super.onPermissionRequest(request) else request.deny()
  }

  override fun onGeolocationPermissionsShowPrompt(origin: String, callback: GeolocationPermissions.Callback) {
    if (trusts(origin)) super.onGeolocationPermissionsShowPrompt(origin, callback)
    else callback.invoke(origin, false, false)
  }

  override fun getDefaultVideoPoster(): Bitmap? = videos.defaultVideoPoster

  override fun onShowCustomView(view: View, callback: CustomViewCallback) = videos.onShowCustomView(view, callback)

  override fun onHideCustomView() = videos.onHideCustomView()
}
