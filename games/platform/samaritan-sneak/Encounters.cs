namespace Kelmo.Games.OBomSamaritano2;

/// <summary>
/// Whom the Samaritan meets: the priest and the Levite, who hurry by, the hurt man, and the innkeeper. Meanwhile nobody steers
/// and the robbers stand. Each meeting happens once.
/// </summary>
sealed class Encounters(Road road, FollowCamera camera, SceneObject talks) : Component
{
    const float Close = 3, Usual = 5, Reaches = 2.2f, HalfScreen = 9.2f;

    /// <summary>On the screen: a bubble is seen whole up to there, and its tail hangs so far beside its middle.</summary>
    const float TalksUpTo = 300, TailAside = 130;

    bool hasHelped, hasArrived;

    public required SceneObject HurtMan, Donkey, RidingHome;
    public required FigureView HurtLook, InnkeeperLook;

    public void PassBy(SceneObject who, FigureView look, string says) => Run(Passing(who, look, says));

    protected override void OnFrame()
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        float x = game.m_samaritan.X;
        if (!hasHelped && x > HurtMan.X - Reaches)
        {
            hasHelped = true;
            Run(Helping(game));
        }
        if (hasArrived || x < road.PlaceOf('I') - Reaches) return;
        hasArrived = true;
        Run(Arriving(game));
    }

    /// <summary>He comes from the right, doesn't stop, and is out of sight when all has been said.</summary>
    IEnumerator<Wait> Passing(SceneObject who, FigureView look, string says)
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        game.Halt();
        yield return Wait.Seconds(0.8f);                              // until the view is there
        who.X = Camera.Position.X + HalfScreen + 1;
        who.Active = true;
        look.FacesLeft = true;
        Tween walk = who.SlideTo(new Vector2(Camera.Position.X - HalfScreen - 1, who.Y), 6.5f, Ease.Linear);
        yield return Wait.Seconds(1.6f);
        yield return Say(look, says, at: (TalksUpTo, 186), walker: who);
        yield return walk;
        who.Active = false;
        Hush();
        game.GoOn();
    }

    IEnumerator<Wait> Helping(OBS2_GameController game)
    {
        game.Halt();
        game.PlayOST(1);
        (camera.HalfHeight, camera.Offset) = (Close, new Vector2(HurtMan.X - 1 - camera.Target!.X, 0.1f));
        Donkey.X = Camera.Position.X - HalfScreen - 1;
        Donkey.Active = true;
        Donkey.SlideTo(new Vector2(HurtMan.X - 5, Donkey.Y), 4);
        yield return Wait.Seconds(1);
        yield return Say(HurtLook, "hurt.1", at: (170, 236));
        yield return Say(game.m_samaritanAnimator, "hurt.2", at: (-150, 236));
        game.m_samaritanAnimator.Do(Gesture.Kneel);
        yield return Wait.Seconds(1.2f);
        Pictures.Hearts.Copy(at: HurtMan.Position + new Vector2(0, 1.2f));
        HurtLook.Do(Pictures.SitsGladly);
        yield return Say(HurtLook, "hurt.3", at: (170, 236));
        Hush();
        game.m_samaritanAnimator.Do(Gesture.Idle);
        (RidingHome.Position, RidingHome.Active, HurtMan.Active, Donkey.Active) = (Donkey.Position, true, false, false);
        (camera.HalfHeight, camera.Offset) = (Usual, default);
        game.PlayOST(0);
        game.GoOn();
    }

    IEnumerator<Wait> Arriving(OBS2_GameController game)
    {
        game.Remove(OBS2_GameController.Hud);
        game.SetFinished();
        yield return Wait.Seconds(0.6f);
        InnkeeperLook.Do(Gesture.Wave);
        yield return Say(InnkeeperLook, "inn.1", at: (190, 186));
        yield return Say(game.m_samaritanAnimator, "inn.2", at: (-40, 186));
        Hush();
        game.Add(OBS2_GameController.Final);
    }

    void Hush()
    {
        foreach (SceneObject talk in talks.Children.ToArray()) talk.Destroy();
    }

    /// <param name="walker">The words go along with who doesn't stop for them.</param>
    Wait Say(FigureView who, string term, Place at, SceneObject? walker = null)
    {
        Hush();
        var talk = new Talk(at, who, width: 560);
        if (walker is not null) talk.Add(new EachFrame(() => talk.X = Math.Clamp(Camera.ToScreen(walker.WorldPosition).X - TailAside, -TalksUpTo, TalksUpTo)));
        talks.Add(talk);
        Wait said = talk.Say(Texts.Get(term));
        talk.Children.OfType<SpeechBubble>().Single().Words.Add(new AutoType { m_letterPause = 0.04f });
        return said;
    }
}

/// <summary>Trots behind somebody.</summary>
sealed class Follows(Func<SceneObject> leader, float apart) : Component
{
    const float Speed = 5;

    protected override void OnFrame()
    {
        float way = leader().X - Object.X;
        if (MathF.Abs(way) > apart) Object.X += MathF.Sign(way) * MathF.Min(Speed * Time.Delta, MathF.Abs(way) - apart);
    }
}
