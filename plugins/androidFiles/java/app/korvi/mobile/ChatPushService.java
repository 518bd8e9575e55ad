package app.korvi.mobile;

import android.os.Bundle;
import com.freshchat.consumer.sdk.Freshchat;
import com.google.firebase.messaging.FirebaseMessagingService;
import com.google.firebase.messaging.RemoteMessage;

/** Shows what support answers while the chat is closed. */
public class ChatPushService extends FirebaseMessagingService {
  @Override
  public void onMessageReceived(RemoteMessage message) {
    Bundle push = new Bundle();
    message.getData().forEach(push::putString);
    if (Freshchat.getInstance(this).isFreshchatNotification(push)) Freshchat.handleFcmMessage(this, push);
  }
}
