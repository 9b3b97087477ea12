namespace Kelmo.Games.Casamento1;

/// <summary>Stars where an invitation arrives, scraps where one is eaten, and letters all over the road after a bump.</summary>
sealed class Effects(SceneObject kiro) : Component
{
    const float Chest = 90;

    readonly Template stars = Bursts.Stars(), scraps = Bursts.Of(12, 260, 1, Pictures.Scrap), letters = Bursts.Of(7, 420, 1, Pictures.SmallLetter);

    protected override void OnCreated()
    {
        EventDispatcher events = PBC1_GameManager.Instance.Dispatcher;
        events.Subscribe<OnWindowHit>(hit =>
        {
            if (hit.Window is { } window) (hit.Correct ? stars : scraps).Copy(at: window.Object.WorldPosition);
        });
        events.Subscribe<OnContactWithPlayer>(_ => letters.Copy(at: kiro.WorldPosition + new Vector2(0, Chest)));
    }
}
