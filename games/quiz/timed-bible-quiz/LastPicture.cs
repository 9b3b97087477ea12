namespace Kelmo.Games.Tavurin;

/// <summary>How the game ends: all the sand has become one large thing of the story, and Kiro has put a flag on it.</summary>
static class LastPicture
{
    public static void Build(Scene scene)
    {
        StoryLook look = StoryLook.Now;
        Picture castle = Pictures.SandOf(look, 460, 330);
        scene.Add(
            new Prop(look.LandAt(Daylight.Evening)),
            new SceneObject("People")
            {
                look.People.Take(4).Select((who, i) => new Person(who, at: (i % 2 == 0 ? -565 + i * 72 : 212 + i * 96, -300 + i / 2 * 30), scale: 1.35f, Gesture.Cheer)),
            },
            new Prop(Pen.Draw(pen => Things.Flag(pen, Coral)), at: (0, -330 + castle.Bounds.Height), scale: 0.9f),
            new Prop(castle, at: (0, -330)),
            new Person(Cast.Kiro, at: (-250, -345), scale: 1.5f, Gesture.Cheer));
    }
}
