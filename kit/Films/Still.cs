using SkiaSharp;

namespace Kelmo.Films;

/// <summary>A scene of a film as a picture like any other: everybody stands where he has got to.</summary>
public static class Still
{
    /// <summary>The picture above the page with the words.</summary>
    public static readonly Vector2 Size = new(1280, 602);

    const int MostFrames = 360;

    /// <summary>Put together when it is first painted, beside the game.</summary>
    public static Picture Of(FilmScene scene)
    {
        SKRect room = SKRect.Create(-Size.X / 2, -Size.Y / 2, Size.X, Size.Y);
        var strokes = new Lazy<Picture>(() => InItsOwnWorld(() => Take(scene)));
        return new Picture(canvas =>
        {
            canvas.Save();
            canvas.Translate(0, 360 - Size.Y / 2);                    // its own middle, not the screen's
            strokes.Value.Draw(canvas);
            canvas.Restore();
        }, room);
    }

    /// <summary>A scene taken apart: the place alone, and all who are seen in it.</summary>
    public static StillParts Apart(FilmScene scene) => InItsOwnWorld(() => StillParts.Of(Play(scene)));

    static Picture Take(FilmScene scene)
    {
        Play(scene);
        return Photo.Sketch(new Area(Frame.Least, Frame.Most + new Vector2(0, Stage.Raised)));              // with the sky that pages show above it
    }

    /// <summary>What the picture shows of the stage.</summary>
    internal static readonly Area Frame = new(new(-Size.X / 2, 360 - Size.Y), new(Size.X / 2, 360));

    /// <summary>A world needs a thread of its own.</summary>
    static T InItsOwnWorld<T>(Func<T> look) => Task.Factory.StartNew(() =>
    {
        using var world = new World();
        return look();
    }, TaskCreationOptions.LongRunning).GetAwaiter().GetResult();

    /// <summary>Plays the scene at once.</summary>
    static SceneObject Play(FilmScene scene)
    {
        World world = World.Current;
        world.Random = new Random(scene.Moments.Count);
        SceneObject place = Stage.Build(scene, () => false);
        place.Active = true;
        world.Scenes.Shell.Add("Still", it => it.Add(place));
        Scenes.Load("Still");
        world.Step();
        Stage stage = place.Get<Stage>();
        foreach (FilmMoment moment in scene.Moments)
        {
            Routine[] acts = stage.Play(moment);
            for (int frame = 0; frame < MostFrames && !acts.All(act => act.IsDone); frame++)
            {
                stage.Hurry();
                world.Step();
            }
        }
        stage.Arrive();
        return place;
    }
}
