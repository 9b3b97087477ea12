/*
 * Builds one level from its dream text: two windows side by side, the row of gaps, the cloud, the
 * manager and the helping hands. Every difference gets two VJ_ErrorManagers with one number, one
 * on either side. A tap on either goes to FoundError, which marks both; a tap on the picture
 * itself goes to Miss, which sends the cloud.
 */
namespace Kelmo.Games.SonhosDeJose1;

/// <summary>A dream twice, side by side, and above it as many gaps as there are differences.</summary>
static class PictureLevel
{
    const float Aside = 313, Below = -42;

    /// <summary>So far beside a thing a small finger still means it.</summary>
    const float Near = 16;

    static readonly AudioClip found = Sounds.Effect("star");

    /// <summary>The tune of the mazes, as if heard from farther off.</summary>
    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: -3, Lead: "clarinet"));

    public static SceneObject Build(int level, VJ_GameManager game)
    {
        Dream dream = Dream.Read(GameFiles.Here.Lines($"dream-{level}.txt"));
        var cloud = new PassingCloud();
        // The row has VJ_SeteErrosManager.All gaps, and the manager wins at that count, so the
        // text must hold seven changes.
        var row = new FoundRow(Enumerable.Repeat(Pictures.SmallStar, VJ_SeteErrosManager.All), Place.Top(54), apart: 62);
        // Each difference once on either side.
        VJ_ErrorManager[] errors = [.. dream.Changes.Concat(dream.Changes).Select((it, i) =>
            new VJ_ErrorManager(i % dream.Changes.Count, found) { myAnimation = Ring(it.Size) })];
        var manager = new VJ_SeteErrosManager(game) { errors = errors, row = row, cloud = cloud, playSound = music };
        SceneObject[] sides = [Side("First time", -Aside, dream.First, 0), Side("Second time", Aside, dream.Second, 1)];
        SceneObject help = new("Help", order: 5) { IdleHelp.HowToChoose(sides, () => game.shouldStartTimer && !Led.HasLost, together: true) };
        // Points at the first difference not yet found. First can't come up empty here: the last
        // find sets shouldStartTimer to false, and Runs with it.
        help.Add(new IdleHelp(() => new PointingHand(help.ToOwn(errors.First(it => !it.IsFound).Object.WorldPosition)))
        {
            Runs = () => game.shouldStartTimer && Led.HasLost,
        });
        help.Add(new Stuck(() => errors.Count(it => it.IsFound), runs: () => game.shouldStartTimer) { After = 60 });       // who searches needs longer
        return new SceneObject($"Dream {level}", active: false)
        {
            new Prop(Pictures.Dawn), sides, cloud, row, manager, help,
        };

        // Side 0 takes the first half of errors and side 1 the second: with seven changes,
        // errors[9] is number 2 on the second side.
        SceneObject Side(string name, float x, Picture picture, int side) => new(name, at: (x, Below))
        {
            new SceneWindow(Dream.Width, Dream.Height, new SceneObject("Picture") { new Image(picture) { Touchable = true }, new Tap(manager.Miss) }),
            dream.Changes.Select((it, number) => Difference(errors[side * dream.Changes.Count + number], it, manager)),
        };
    }

    static SceneObject Difference(VJ_ErrorManager error, (Vector2 At, Vector2 Size) it, VJ_SeteErrosManager manager) => new("Difference", it.At)
    {
        error, new TapArea(it.Size.X + 2 * Near, it.Size.Y + 2 * Near), error.myAnimation, new Tap(() => manager.FoundError(error)),
    };

    /// <summary>
    /// Round a thing of 90 by 220 the ring is made for 220. It must start inactive, because IsFound
    /// reads just that.
    /// </summary>
    static SceneObject Ring(Vector2 size) =>
        new Prop(Pictures.RingAround(MathF.Max(size.X, size.Y)), name: "Ring", active: false) { new PopIn(seconds: VJ_ErrorManager.Marking) };
}

/// <summary>Hides both pictures for a while, and takes the taps there.</summary>
public sealed class PassingCloud : SceneObject
{
    const float Seconds = 3, Far = 1250;

    public PassingCloud() : base("Cloud", active: false)
    {
        Add(new Image(Pictures.LargeCloud) { Touchable = true });
        Add(new Tap(() => { }));
    }

    public void Come()
    {
        // A further miss while the cloud is under way doesn't send it back to its start.
        if (Active) return;
        Active = true;
        Position = new Vector2(-Far, -40);
        this.SlideTo(new Vector2(Far, -40), Seconds, Ease.Linear).Then(() => Active = false);
    }
}
