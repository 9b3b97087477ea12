namespace Kelmo.Games.TesouroCeu;

/// <summary>The key comes out of the whole picture in a golden light, its words say what it is, and Kiro gets it.</summary>
sealed class WonKey : SceneObject
{
    const float Shown = 1.7f, Flies = 0.6f, Small = 0.62f;

    /// <summary>Over the frame's lower edge: the whole picture is seen.</summary>
    const float Below = -298;

    public WonKey(GameStage stage, Vector2 from, Vector2 to) : base("Won key", active: false, order: 60)
    {
        var halo = new Prop(Pictures.Halo, at: (0, -130), scale: 1.5f);
        SceneObject key = new("Flying", at: (from.X, from.Y + 210)) { new PopIn(), halo, new Prop(Pictures.KeyTo(stage), scale: 1.25f) };
        Add(key);
        Add(new Prop(Pictures.Banner, at: (from.X, Below)) { new PopIn() });
        Add(new SceneObject("Words", at: (from.X, Below), scale: 2.3f) { new Label("", ParabensTextChanger.Style), new ParabensTextChanger() });
        Add(new WhenShown(() =>
        {
            key.MoveTo(to, Flies, Ease.InOutSine).After(Shown);
            halo.FadeTo(0, Flies).After(Shown);
            key.ScaleTo(Small, Flies, Ease.InOutSine).After(Shown);
        }));
    }
}

/// <summary>What the key's words say, by language and stage. When they have been read, the next lock waits.</summary>
public sealed class ParabensTextChanger : Component
{
    const float Growing = 0.18f, Seconds = 2.6f;

    internal static readonly TextStyle Style = Ui.Title(34) with { Width = 300, Height = 50, Lines = 1 };

    protected override void OnFirstFrame()
    {
        Object.Get<Label>().Text = Texts.Get(TesouroManager.CurrentStage == GameStage.First ? "won" : "won.more");
        Vector2 whole = Object.Scale;
        Object.Animate(Seconds, t => Object.Scale = whole * Ease.OutBack(MathF.Min(1, t / Growing)), Ease.Linear)
            .Then(() => Scenes.Find<TesouroGameManager>()?.OnFinishGainKeyAnimation());
    }
}
