namespace Kelmo.Games.Marnova;

/// <summary>How the lesson ends: everybody from the story has squeezed into the school desks, and all know the answer at once.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        StoryLook look = StoryLook.Now;
        scene.Add(
            new Prop(Pictures.Room(look)),
            Row(look, first: 6, at: (130, -205), scale: 1.15f),
            new Person(Pictures.Doctor, at: (-430, -300), scale: 1.75f, Gesture.Cheer),
            Row(look, first: 0, at: (60, -352), scale: 1.4f));
    }

    static SceneObject Row(StoryLook look, int first, Place at, float scale)
    {
        var pupils = new CrowdView(new Crowd(Seating.School, 6, first) { Who = look.People });
        pupils.Do(Stir.Cheer);
        return new SceneObject("Row", at, scale) { pupils };
    }
}
