namespace Kelmo.Games.KitDemo;

/// <summary>
/// Every shared screen to try, for engineers and translators: <c>kelmo --game kit-demo</c>. No week offers it, so players
/// never meet it.
/// </summary>
public sealed class KitDemo : GameCard
{
    public override string Key => "kit-demo";
    public override Picture Icon { get; } = Pen.Draw(pen => pen.At(0, 0, 2, () => Icons.Draw(pen, Art.Icon.Settings, Clay, Cocoa)));
    public override SceneList Scenes => new(Key)
    {
        { "Menu", MenuScene.Build },
        { "Upright", MenuScene.Build },
        { "Pieces", Pieces.Build },
        { "Frames", Frames.Build },
        { "Lands", Lands.Build },
        { "Moments", Moments.Build },
        { "Rounds", Moments.BuildRounds },
        { "Story", Moments.BuildStory },
        { "Running", Running.Build },
        { "Words", Words.Build },
        { "Minigame", Minigame.Build },
        { "Title", Minigame.BuildTitle },
        { "Lost sheep", Minigame.BuildLevel },
        { "Result", Minigame.BuildResult },
    };
}
