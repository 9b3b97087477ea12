namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// What glides past close in front. Where Kiro runs it only hangs from above, and hides nothing that he needs to see: where he climbs or
/// something comes down there is none. What stands on the ground stands beside the quiet places.
/// </summary>
static class CloseBy
{
    /// <summary>So far before somebody who talks, and behind whoever plays a scene there, it is out of sight.</summary>
    const float Before = 7, Behind = 11, BehindScene = 17;

    /// <summary>Who collects the word reads it to its end.</summary>
    const float BehindWord = 3;

    /// <summary>Nor does it hide Kiro beside his lamp.</summary>
    const float FromLamp = 5;

    /// <summary>Places that must be level where something stands: before a step it would hide Kiro and what he has to jump onto.</summary>
    const int Wide = 6;

    const float Hanging = 0.62f;

    /// <summary>A rock as high as Kiro looks as if it lay on his way.</summary>
    const float KneeHigh = 0.6f;

    static readonly IReadOnlyDictionary<string, (Front? Above, Front? Below)> all = new Dictionary<string, (Front?, Front?)>
    {
        ["Meadow"] = (Front.VineLeaves, Front.Trunk), ["Forest"] = (Front.VineLeaves, Front.Trunk), ["Judea"] = (Front.PalmCrown, Front.Rock), ["River"] = (Front.PalmCrown, Front.Reeds),
        ["Jordan"] = (Front.VineLeaves, Front.Reeds), ["Town"] = (Front.Awning, Front.Pillar), ["Hall"] = (null, Front.Pillar), ["Athens"] = (Front.VineLeaves, Front.Pillar), ["Sea"] = (Front.Net, Front.Sail),
        ["Ark"] = (Front.Net, Front.Sail), ["Cave"] = (null, Front.Rock),
    };

    static bool NeedsSky(LevelMap map, Stretch stretch)
    {
        const char Hanging = 'v';
        return Enumerable.Range(stretch.From, stretch.Width).Any(x => map.Floor(x, map.Height) > Course.Ground + 1 || Enumerable.Range(0, map.Height).Any(y => map[x, y] == Hanging));
    }

    public static IEnumerable<SceneObject> Of(Course course, Lesson lesson)
    {
        foreach (Part part in course.Parts)
        {
            Stretch stretch = course.Map.StretchAt(part.From);
            var (above, below) = all.GetValueOrDefault(stretch.Vista);
            if (part.Person is null)
            {
                if (above is not null && part.Number % 2 == 0 && !NeedsSky(course.Map, stretch)) yield return Past(part.From + stretch.Width / 2f, above, Hanging);
            }
            else if (below is not null)
            {
                float size = below == Front.Rock ? KneeHigh : 1;
                bool IsLevel(float x) => Enumerable.Range((int)x - Wide / 2, Wide).All(at => course.Map.Floor(at, course.Map.Height) == Course.Ground);
                float Sign(char sign) => course.Map.Signs.FirstOrDefault(it => it.Sign == sign && it.X >= part.From && it.X < part.From + stretch.Width).X;
                float before = Sign('1') - Before, behind = MathF.Max(Sign('1') + Behind, Sign('c') + BehindScene);
                if (Sign('A') is > 0 and var word) behind = MathF.Max(behind, word + VirtueWord.Wide(lesson.Word) + BehindWord);
                if (before >= part.From + FromLamp && IsLevel(before)) yield return Past(before, below, size);
                if (behind <= part.From + stretch.Width && IsLevel(behind)) yield return Past(behind, below, size);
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
