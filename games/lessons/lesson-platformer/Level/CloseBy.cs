namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// What glides past close in front. Where Kiro runs it only hangs from above, and hides nothing that he needs to see; what stands on the
/// ground stands beside the quiet places.
/// </summary>
static class CloseBy
{
    /// <summary>So far from somebody who talks it is out of sight.</summary>
    const float Aside = 10.5f, Hanging = 0.62f;

    static readonly IReadOnlyDictionary<string, (Front? Above, Front? Below)> all = new Dictionary<string, (Front?, Front?)>
    {
        ["Meadow"] = (Front.VineLeaves, Front.Trunk), ["Forest"] = (Front.VineLeaves, Front.Trunk), ["Judea"] = (Front.PalmCrown, Front.Rock), ["River"] = (Front.PalmCrown, Front.Reeds),
        ["Jordan"] = (Front.VineLeaves, Front.Reeds), ["Town"] = (Front.Awning, Front.Pillar), ["Hall"] = (null, Front.Pillar), ["Athens"] = (Front.VineLeaves, Front.Pillar), ["Sea"] = (Front.Net, Front.Sail),
        ["Ark"] = (Front.Net, Front.Sail), ["Cave"] = (null, Front.Rock),
    };

    public static IEnumerable<SceneObject> Of(Course course)
    {
        foreach (Part part in course.Parts)
        {
            Stretch stretch = course.Map.StretchAt(part.From);
            var (above, below) = all.GetValueOrDefault(stretch.Vista);
            if (part.Person is null)
            {
                if (above is not null && part.Number % 2 == 0) yield return Past(part.From + stretch.Width / 2f, above, Hanging);
            }
            else if (below is not null)
            {
                float person = course.Map.Signs.First(it => it.Sign == '1' && it.X >= part.From).X;
                yield return Past(person - Aside, below, 1);
                yield return Past(person + Aside + 1, below, 1);
            }

            SceneObject Past(float x, Front front, float size)
            {
                SceneObject it = Foreground.Past(x, front, stretch.Light, size, LevelScene.HalfHeight / 360);
                (it.IsFarOff, it.ComesAt) = (true, x);
                return it;
            }
        }
    }
}
