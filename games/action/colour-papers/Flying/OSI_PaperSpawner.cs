namespace Kelmo.Games.ServoImpiedoso;

/// <summary>
/// Lets papers fly, in the colours of the level; in the first level also some that nobody asks for. A colour that is complete
/// doesn't come any more.
/// </summary>
public sealed class OSI_PaperSpawner : SpawnPoint
{
    const int Looks = 2, AtLeast = 3;

    int typesPaper;

    /// <summary>Two looks for each colour, in the order of <see cref="OSI_LevelSettings.Colours"/>.</summary>
    public required IReadOnlyList<Template> papers;

    /// <summary>When some colours stay away, the others come the more often: the sky never empties.</summary>
    protected override float Pace => MathF.Max(Looks, typesPaper - Looks * OSI_LevelSettings.Colours.Count(Ui.isComplete)) / typesPaper;

    protected override void Prepare() => typesPaper = Looks * Math.Max(Game.getLevel().Asked.Count, Game.index_ == 0 ? AtLeast : 0);

    protected override Template? Choose()
    {
        int kind = Chance.Whole(0, typesPaper);
        return Ui.isComplete(OSI_LevelSettings.Colours[kind / Looks]) ? null : papers[kind];
    }

    /// <summary>It lies in the wind, along its way.</summary>
    protected override void Turn(SceneObject flyer, Vector2 flown) => flyer.Angle = MathF.Round(MathF.Atan(flown.Y / flown.X) * 180 / MathF.PI);
}
