using SkiaSharp;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>What grows in front of the way, where nothing is dangerous: Kiro runs through it.</summary>
static class Bushes
{
    /// <summary>Behind each other lamp, where the ground is level for so long.</summary>
    const int FromLamp = 6, Needs = 2;

    const float High = 2.1f;

    const int InFront = 8;

    public static IEnumerable<SceneObject> Of(Course course, Lesson lesson)
    {
        if (lesson.Bush is not string name) yield break;
        foreach (Part part in course.Parts.Where(part => part.Person is null && part.Number % 2 == 1))
        {
            int x = part.From + FromLamp;
            if (!Enumerable.Range(x - Needs, 2 * Needs + 1).All(at => course.Map.Floor(at, course.Map.Height) == Course.Ground)) continue;
            Picture picture = new Sights().Make(name, default).Find<Image>()!.Picture!;
            SKRect room = picture.Bounds;
            float scale = High / room.Height;
            var look = new SceneObject("Look", scale: scale) { new Image(picture) };
            yield return new SceneObject("Bush", at: (x + 0.5f, Course.Ground - 0.1f), layer: Layers.Still, order: InFront)
            {
                new BoxCollider(new Vector2(room.Width * scale * 0.8f, High), new Vector2(0, High / 2)), look, new BushCross { mySpriteRenderer = look },
            };
        }
    }
}
