namespace Kelmo.Games.TesouroCeu;

/// <summary>The key comes from its hook to the middle of the screen, in a golden light, and its words say what it is.</summary>
sealed class WonKey : SceneObject
{
    static readonly Vector2 middle = new(-142, 210);

    public WonKey(GameStage stage, Vector2 from) : base("Won key", active: false, order: 60)
    {
        SceneObject key = new("Flying", at: from) { new Prop(Pictures.Halo, at: (0, -130), scale: 1.5f), new Prop(Pictures.KeyTo(stage), scale: 1.25f) };
        Add(key);
        Add(new Prop(Pictures.Banner, at: (middle.X, -205)) { new PopIn() });
        Add(new SceneObject("Words", at: (middle.X, -205), scale: 2.3f) { new Label("", ParabensTextChanger.Style), new ParabensTextChanger() });
        Add(new WhenShown(() =>
        {
            Scenes.Find("Key")?.Active = false;
            key.MoveTo(middle, 0.7f, Ease.OutBack);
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
        Object.Animate(Seconds, t => Object.Scale = whole * Ease.OutBack(MathF.Min(1, t / Growing)), Ease.Linear).Then(() => Scenes.Find<TesouroGameManager>()?.OnFinishGainKeyAnimation());
    }
}
