namespace Kelmo.Games.OBomSamaritano2;

/// <summary>
/// Whom the Samaritan meets: the priest and the Levite, who hurry by, the hurt man, and the innkeeper. Meanwhile nobody steers
/// and the robbers stand. Each meeting happens once.
/// </summary>
sealed class Encounters : Component
{
    const float Close = 3, Usual = 5, Reaches = 2.2f, HalfScreen = 9.2f;

    /// <summary>On the screen: so far from the middle a bubble is seen whole, and so high it is when the view is wide or close.</summary>
    const float TalksUpTo = 300, High = 186, HighClose = 236;

    /// <summary>Where its tail hangs, in halves of the bubble.</summary>
    const float Tail = 0.55f;

    readonly Road road;
    readonly FollowCamera camera;
    readonly Person hurtMan, innkeeper, priest = Passer("Priest", Cast.Priest), levite = Passer("Levite", Cast.Levite);
    readonly SceneObject donkey = Animal("Donkey", new AnimalView(Animals.Donkey));
    readonly SceneObject ridingHome = Animal("Riding home",
        new LivingView(new Rider(Animals.Donkey, Cast.HurtMan with { Mood = Mood.Happy, Stance = Pose.Stand })));

    bool hasHelped, hasArrived;

    public Encounters(Road road, FollowCamera camera)
    {
        (this.road, this.camera) = (road, camera);
        hurtMan = Somebody("Hurt man", Cast.HurtMan, road.PlaceOf('H'), Gesture.Sit, Pictures.SitsGladly);
        innkeeper = Somebody("Innkeeper", Cast.Innkeeper, road.PlaceOf('I') + 1.4f, Gesture.Idle, Gesture.Wave);
        ridingHome.Add(new Follows(() => OBS2_GameController.Instance.m_samaritan, apart: 2.6f));
    }

    public SceneObject[] People => [hurtMan, innkeeper, priest, levite, donkey, ridingHome];

    /// <summary>What is being said.</summary>
    public SceneObject Talks { get; } = new("Talks");

    /// <param name="sign">As road.txt has it; for any other nobody comes.</param>
    public void PassBy(char sign)
    {
        if (sign == 'P') Run(Passing(priest, "priest"));
        if (sign == 'L') Run(Passing(levite, "levite"));
    }

    protected override void OnFrame()
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        float x = game.m_samaritan.X;
        if (!hasHelped && x > hurtMan.X - Reaches)
        {
            hasHelped = true;
            Run(Helping(game));
        }
        if (hasArrived || x < road.PlaceOf('I') - Reaches) return;
        hasArrived = true;
        Run(Arriving(game));
    }

    /// <summary>He comes from the right, doesn't stop, and is out of sight when all has been said.</summary>
    IEnumerator<Wait> Passing(Person who, string says)
    {
        OBS2_GameController game = OBS2_GameController.Instance;
        game.Halt();
        yield return Wait.Seconds(0.8f);                              // until the view is there
        who.X = Camera.Position.X + HalfScreen + 1;
        who.Active = true;
        who.View.FacesLeft = true;
        Tween walk = who.SlideTo(new Vector2(Camera.Position.X - HalfScreen - 1, who.Y), 6.5f, Ease.Linear);
        yield return Wait.Seconds(1.6f);
        yield return Say(who.View, says, High);
        yield return walk;
        who.Active = false;
        Hush();
        game.GoOn();
    }

    IEnumerator<Wait> Helping(OBS2_GameController game)
    {
        game.Halt();
        game.PlayOST(1);
        (camera.HalfHeight, camera.Offset) = (Close, new Vector2(hurtMan.X - 1 - camera.Target!.X, 0.1f));
        donkey.X = Camera.Position.X - HalfScreen - 1;
        donkey.Active = true;
        donkey.SlideTo(new Vector2(hurtMan.X - 5, donkey.Y), 4);
        yield return Wait.Seconds(1);
        yield return Say(hurtMan.View, "hurt.1", HighClose);
        yield return Say(game.m_samaritanAnimator, "hurt.2", HighClose);
        game.m_samaritanAnimator.Do(Gesture.Kneel);
        yield return Wait.Seconds(1.2f);
        Pictures.Hearts.Copy(at: hurtMan.Position + new Vector2(0, 1.2f));
        hurtMan.View.Do(Pictures.SitsGladly);
        yield return Say(hurtMan.View, "hurt.3", HighClose);
        Hush();
        game.m_samaritanAnimator.Do(Gesture.Idle);
        (ridingHome.Position, ridingHome.Active, hurtMan.Active, donkey.Active) = (donkey.Position, true, false, false);
        (camera.HalfHeight, camera.Offset) = (Usual, default);
        game.PlayOST(0);
        game.GoOn();
    }

    IEnumerator<Wait> Arriving(OBS2_GameController game)
    {
        game.Remove(OBS2_GameController.Hud);
        game.SetFinished();
        yield return Wait.Seconds(0.6f);
        innkeeper.View.Do(Gesture.Wave);
        yield return Say(innkeeper.View, "inn.1", High);
        yield return Say(game.m_samaritanAnimator, "inn.2", High);
        Hush();
        game.Add(OBS2_GameController.Final);
    }

    void Hush()
    {
        foreach (SceneObject talk in Talks.Children.ToArray()) talk.Destroy();
    }

    /// <summary>The bubble hangs over the speaker, and goes along with who doesn't stop for it.</summary>
    Wait Say(FigureView who, string term, float y)
    {
        Hush();
        var talk = new Talk(at: (0, y), who, width: 560);
        Talks.Add(talk);
        Wait said = talk.Say(Texts.Get(term));
        SpeechBubble bubble = talk.Children.OfType<SpeechBubble>().Single();
        bubble.Words.Add(new AutoType { m_letterPause = 0.04f });
        float tail = Tail * bubble.Size.X / 2 * (who.FacesLeft ? 1 : -1);
        talk.Add(new EachFrame(() => talk.X = Math.Clamp(Camera.ToScreen(who.Object.WorldPosition).X - tail, -TalksUpTo, TalksUpTo)));
        return said;
    }

    static Person Somebody(string name, Figure who, float x, params Gesture[] does) =>
        new(who, at: (x, Road.Ground), GameScene.PersonSize, does[0], does, facesLeft: true, name);

    /// <summary>He walks before the rocks, and is heard.</summary>
    static Person Passer(string name, Figure who)
    {
        Person it = Somebody(name, who, 0, Gesture.Walk);
        (it.Active, it.Order, it.Y) = (false, GameScene.InFront + 5, Road.Ground - 0.5f);
        it.Add(new SoundWhile(Sounds.Effect("step"), () => true) { Volume = 0.25f });
        return it;
    }

    static SceneObject Animal(string name, Visual look) => new(name, at: (0, Road.Ground), active: false)
    {
        new SceneObject("Look", scale: GameScene.PersonSize) { look },
    };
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
