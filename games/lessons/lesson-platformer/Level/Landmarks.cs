using System.Globalization;
using System.Text.RegularExpressions;
using Gameplay;
using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Something large of the story beside the way: "Ram", "Ship 1.3", "Sheep (sheep)". In brackets stands what is heard of it.</summary>
sealed partial record Landmark(string Name, string? Call, float Size)
{
    const float High = 4.3f, Wide = 6.4f;

    /// <summary>A fire is as bright at night as by day.</summary>
    public bool Burns => Name is nameof(Things.Campfire) or nameof(Things.BurningBush) or nameof(Things.Flames) or nameof(Things.Candle);

    public static Landmark Read(string words)
    {
        Match parts = Form().Match(words);
        string size = parts.Groups[3].Value;
        string? call = parts.Groups[2].Success ? parts.Groups[2].Value : null;
        var it = new Landmark(parts.Groups[1].Value, call, size == "" ? 1 : float.Parse(size, CultureInfo.InvariantCulture));
        if (it.Call is not null) Sounds.Effect(it.Call);
        it.View();
        return it;
    }

    /// <summary>People and animals breathe and blink. Scenery is written small: "olive tree".</summary>
    public Visual View() => (Wardrobe.Knows(Name) ? Wardrobe.Role(Name, 0) : null) switch
    {
        Figure person => new FigureView(person) { FacesLeft = true, Also = [Gesture.Hop] },
        Animal animal => animal.View(flip: true),
        _ => new Image(char.IsLower(Name[0]) ? new Sights().Make(Name, default).Find<Image>()!.Picture! : Wardrobe.Picture(Name)),
    };

    /// <summary>More than half as high as the picture, or as wide. Who lives is no larger than others of his kind in the lesson.</summary>
    public float HeightOf(Visual view)
    {
        SKRect room = view.Bounds;
        float most = Size * MathF.Min(High, Wide * room.Height / room.Width);
        return view is Image ? most : MathF.Min(most, Size * room.Height * Looks.ScaleOf(view));
    }

    /// <summary>It stands on its foot. What is drawn around its middle hangs in the sky: the moon, a kite.</summary>
    public SceneObject Look(Visual view, float place = 1)
    {
        const float Shadow = 0.12f, OfSky = 0.345f, Above = 1.1f;
        float high = HeightOf(view) * place, below = view is Image ? view.Bounds.Bottom / view.Bounds.Height : 0;
        SceneObject look = Looks.Sized(view, high);
        look.Children[0].Y += below > OfSky ? below * high + Above * place : MathF.Max(0, below - Shadow) * high;
        return look;
    }

    [GeneratedRegex(@"^(.+?)(?: \(([\w-]+)\))?(?: ([\d.]+))?$")]
    private static partial Regex Form();
}

/// <summary>They stand behind the way, asleep in the evening, and wake when day comes to them. Who lives looks after Kiro.</summary>
static class Landmarks
{
    /// <summary>Before land and sky, behind the ground.</summary>
    public const int Behind = -500;

    /// <summary>Places between two of them, and level ground that each needs to both sides.</summary>
    const int Apart = 15, Half = 2;

    const int FromLamp = 5, Near = 3;

    /// <summary>Day shines up behind whoever wakes.</summary>
    static readonly Template shine = new(() =>
    {
        const float Seconds = 1.4f;
        var glow = new SceneObject("Shine", scale: Looks.Pixel, order: Behind - 1) { new Image(Looks.Glow) };
        glow.Add(new WhenShown(() => glow.FadeTo(0, Seconds).Then(glow.Destroy)));
        return glow;
    });

    public static IEnumerable<SceneObject> Of(Lesson lesson, Course course, Evening evening)
    {
        int number = 0, next = 0;
        foreach (Part part in course.Parts)
        {
            Landmark[] all = lesson.LandmarksIn(part.Land);
            if (all.Length == 0) continue;
            Stretch stretch = course.Map.StretchAt(part.From);
            if (part.Person == lesson.People.Length - 1 && lesson.Beside is string beside)
            {
                int at = course.Map.Signs.First(it => it.Sign == '1' && it.X >= part.From).X + Near;
                yield return Make(Landmark.Read(beside), new Vector2(at + 0.5f, Course.Ground), stretch.Light, evening);
                next = at + Apart;
            }
            for (int x = Math.Max(part.From + FromLamp, next); x < part.From + stretch.Width - Half; x++)
            {
                if (!IsLevel(course.Map, x) || (part.Person is not null && IsTaken(course.Map, x))) continue;
                yield return Make(all[number++ % all.Length], new Vector2(x + 0.5f, Course.Ground), stretch.Light, evening);
                next = x + Apart;
                x = next - 1;
            }
        }
    }

    static bool IsLevel(LevelMap map, int x)
    {
        for (int at = x - Half; at <= x + Half; at++)
            if (map.Floor(at, map.Height) != Course.Ground || map[at, Course.Ground - 1] != Sign.Ground) return false;
        return true;
    }

    /// <summary>Somebody talks there.</summary>
    static bool IsTaken(LevelMap map, int x)
    {
        const int Room = 6;                                           // something large right behind two who talk hides them
        return map.Signs.Any(it => it.Sign == '1' && Math.Abs(it.X - x) < Room);
    }

    static SceneObject Make(Landmark landmark, Vector2 foot, Daylight light, Evening evening)
    {
        const float High = 30, Notices = 9, Heard = 4;
        Visual view = landmark.View();
        if (view is Image { Picture: Picture picture } still && !landmark.Burns) still.Picture = picture.In(light);
        float high = landmark.HeightOf(view);
        SceneObject look = landmark.Look(view);
        var it = new SceneObject(nameof(Landmark), foot, order: Behind) { look };
        bool isAwake = false;
        it.Add(new EachFrame(() =>
        {
            if (isAwake || evening.From < foot.X) return;
            isAwake = true;
            if (MathF.Abs(Camera.Position.X - foot.X) > High) return;
            look.Hop(0.35f, 0.45f);
            shine.Copy(at: foot + new Vector2(0, high / 2));
            (view as FigureView)?.Do(Gesture.Hop);
        }));
        if (view is FigureView or Flipbook)
        {
            var near = new BoxCollider(new Vector2(Notices, High), new Vector2(0, High / 2));
            it.Add(new SceneObject("Notices", layer: Layers.Still)
            {
                near, new TriggerAction { flipToPlayerAction = isLeft => look.Scale = new Vector2(isLeft ? 1 : -1, 1), myCollider = near },
            });
        }
        if (landmark.Call is string call)
        {
            var near = new BoxCollider(new Vector2(1, High), new Vector2(0, High / 2));
            it.Add(new SceneObject("Heard", at: (-Heard, 0), layer: Layers.Still)
            {
                near, new SoundTrigger { triggerSfx = true, clipToTrigger = Sounds.Effect(call), deactivateOnTrigger = true, myCollider = near },
            });
        }
        return it;
    }
}
