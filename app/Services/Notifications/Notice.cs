/*
 * Measures title and text, builds a paper of that size and parks it above the window. On the first
 * frame Arrival slides it in and starts the clock that closes it. A tap or that clock leads to
 * Close, which slides it out again and then destroys the whole canvas.
 */
namespace Dravon.Services.Notification;

/// <summary>A notification at the upper edge of the window. It goes by itself, or at a tap, and takes no taps from the game below it.</summary>
sealed class Notice : Canvas
{
    const float MostWidth = 620, Margin = 30, SignWidth = 100, SlideSeconds = 0.35f, Stays = 12;

    static readonly Picture bell = Ui.Seal(Icon.Bell, Sun, radius: 36);

    readonly SceneObject paper;
    readonly float outside;

    public Notice(SystemNotification notification) : base("Notice", order: 4200)
    {
        // A screen 600 wide gives a width of 540 and 390 for the words; from 680 on it stays at
        // 620 and 470.
        float width = MathF.Min(MostWidth, Camera.ScreenSize.X - 2 * Margin), room = width - SignWidth - 50;
        var title = new TextStyle(32, Cocoa, Weight.Bold) { Width = room };
        var text = Ui.Reading(room, 28);
        float titleHeight = new TextBlock(notification.Title, title).Height, textHeight = new TextBlock(notification.Text, text).Height;
        // The 70 are 34 above the title, 2 between the texts and 34 below.
        float height = titleHeight + textHeight + 70;
        outside = height + 2 * Margin;
        paper = new SceneObject("Paper")
        {
            new Panel(width, height),
            new Tap(Close),
            new Prop(bell, at: Place.Left(SignWidth / 2 + 20)),
            new SceneObject("Title", at: Place.Top(34 + titleHeight / 2, x: SignWidth / 2)) { new Label(notification.Title, title) },
            new SceneObject("Text", at: Place.Top(36 + titleHeight + textHeight / 2, x: SignWidth / 2)) { new Label(notification.Text, text) },
        };
        paper.Y = outside;
        Add(new SceneObject("Top", at: Place.Top(height / 2 + Margin)) { paper });
        Add(new Arrival(() =>
        {
            paper.SlideTo(Vector2.Zero, SlideSeconds, Ease.OutBack).InRealTime();
            this.Later(Stays, Close).InRealTime();
        }));
    }

    public void Close()
    {
        // Close may come during the slide in, or again after a tap; without this, two slides would
        // pull at one paper.
        paper.StopTweens();
        paper.SlideTo(new Vector2(0, outside), SlideSeconds, Ease.InQuad).InRealTime().Then(Destroy);
    }

    sealed class Arrival(Action arrive) : Component
    {
        protected override void OnFirstFrame() => arrive();
    }
}
