namespace Kelmo.Games.OBomSamaritano;

/// <summary>Two pages that show the game itself: walk until you are above somebody, then let the buoy down.</summary>
sealed class TutorialController : PageTurner
{
    public void NextScreen() => NextPanel();

    protected override void OnLastPanelDone() => Scenes.Load("Level1");
}

static class TutorialScene
{
    const float Small = 0.5f, SheepX = 2.4f;

    public static void Build(Scene scene)
    {
        var tutorial = new TutorialController();
        tutorial.m_panels = [new TutorialPage(tutorial, Texts.Get("walk"), Walking()), new TutorialPage(tutorial, Texts.Get("lower"), Lowering())];
        scene.Add(River.Still(1, []), new Canvas { tutorial, tutorial.m_panels });
    }

    /// <summary>The arrow is held, Kiro walks, and stands above the sheep.</summary>
    static SceneObject Walking()
    {
        const float From = -3.5f, Starts = 1, Cycle = 4.4f;
        KiroBehavior kiro = Hero.Kiro(From);
        return Window(kiro, Hero.Floating(Pictures.Sheep, SheepX), RoundButton.Look(Icon.Right, Denim, 60), Cycle, now =>
        {
            kiro.Object.X = Math.Clamp(From + (now - Starts) * kiro.m_moveSpeed * 0.7f, From, SheepX);
            return now > Starts && kiro.Object.X < SheepX;
        });
    }

    /// <summary>The button is pressed, and the buoy comes up with the sheep in it.</summary>
    static SceneObject Lowering()
    {
        const float Starts = 1, Reaches = 1.6f, Rises = 2, Cycle = 4.4f, Up = -0.55f, Down = -2.15f;
        KiroBehavior kiro = Hero.Kiro(SheepX);
        SceneObject sheep = Hero.Floating(Pictures.Sheep, SheepX);
        Picture button = Pen.Draw(pen =>
        {
            RoundButton.Look(Icon.Drop, Coral, 60).Draw(pen.Canvas);
            pen.At(0, 0, 0.68f, () => Things.LifeBuoy(pen));
        });
        return Window(kiro, sheep, button, Cycle, now =>
        {
            bool isCaught = sheep.Active = now < Reaches;
            if (isCaught) kiro.m_buoyAnim.Empty();
            else kiro.m_buoyAnim.SetTrigger(Pictures.Sheep);
            float down = now < Rises ? (now - Starts) / (Reaches - Starts) : 1 - (now - Rises) / 0.8f;
            kiro.m_rope.Y = float.Lerp(Up, Down, Math.Clamp(down, 0, 1));
            return now is > Starts and < Starts + 0.4f;
        });
    }

    /// <param name="play">Shows the moment of the little scene, in seconds; the answer says whether the button is down.</param>
    static SceneObject Window(KiroBehavior kiro, SceneObject sheep, Picture button, float cycle, Func<float, bool> play)
    {
        SceneObject river = River.Still(Small, [sheep], kiro.Object),
            pressing = new Prop(PointingHand.Look(pressing: true)), pointing = new Prop(PointingHand.Look(pressing: false));
        river.Y = -22;
        float now = 0;
        return TutorialPage.Window(
            river, new Prop(button, at: (-290, -48)), new SceneObject("Hand", at: (-276, -64)) { pressing, pointing },
            new SceneObject("Time")
            {
                new EachFrame(() =>
                {
                    now = (now + Time.RealDelta) % cycle;
                    pressing.Active = play(now);
                    pointing.Active = !pressing.Active;
                }),
            });
    }
}
