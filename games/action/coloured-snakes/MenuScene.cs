namespace Kelmo.Games.SnakeHit;

/// <summary>Five snakes look out of their holes.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        Journey.Begin();
        Ground ground = Ground.Now;
        scene.Add(ground.Behind(fire: (225, 22, 1.15f)));
        scene.Add(
            ground.With(SignedColour.Yellow, (-440, -76, 0.95f)), ground.With(SignedColour.Purple, (440, -76, 0.95f)),
            ground.With(SignedColour.Red, (-250, -270, 1.3f), Face.Cheeky),
            ground.With(SignedColour.Blue, (20, -300, 1.1f)), ground.With(SignedColour.Orange, (290, -270, 1.3f)));
        scene.Add(ground.InFront());
        scene.Add(new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = ground.Tune }));
    }
}
