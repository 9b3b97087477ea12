namespace Brotevo;

/// <summary>Jesus calms the storm. It comes while Kiro runs over the ship, and what belongs to it is switched here.</summary>
public sealed class WeekFourteenGameManager : UpdatedBaseGameManager
{
    /// <summary>Letters of the level: masts, where James goes, and where Kiro and Peter go.</summary>
    const char Mast = 'm', ShoreEnd = 'S', KiroGoal = 'K', PeterGoal = 'P';

    /// <summary>What the sky can look like behind the clouds: as the land has it, or black.</summary>
    public Picture?[] _clouds = [null, StormClouds.Gloom];

    public SceneObject _bgCloud = Tempest.BehindClouds();

    public AudioClip _tempest = Sounds.Music("storm");

    public SceneObject[] _Lightnings = [Tempest.Lightning()];

    /// <summary>What the storm leaves of its clouds.</summary>
    static readonly Picture wisp = Pen.Draw(pen => pen.At(0, -40, 0.55f, () => StormClouds.Far.Draw(pen.Canvas)));

    readonly SceneObject rain = Tempest.Rain(), sky = new("Storm's sky", active: false);
    readonly SceneObject[] clouds = Tempest.Clouds(StormClouds.Near, 210, 0.9f), bigClouds = Tempest.Clouds(StormClouds.Dark, 300, 1.15f);

    public void ActiveLightnings() => Show(_Lightnings, true);

    public void DeactiveLightnings() => Show(_Lightnings, false);

    public void ChangeBg(int index) => _bgCloud.Get<Image>().Picture = _clouds[index];

    public void Tempesteffect() => AudioController.Instance.Play(_tempest, AudioController.SoundType.Music);

    public void StopTempestSound() => AudioController.Instance.Stop(AudioController.SoundType.Music);

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(GenericNPCBehaviorWeekFourteenTiago) => new GenericNPCBehaviorWeekFourteenTiago { goal = cue.Place(ShoreEnd) },
        nameof(GenericNPCBehaviorWeekFourteenMusic) => new GenericNPCBehaviorWeekFourteenMusic(),
        nameof(GenericNPCWeekFourteenOneQuestion) => new GenericNPCWeekFourteenOneQuestion(),
        nameof(GenericNPCBehaviorWeekFourteenAndre) => new GenericNPCBehaviorWeekFourteenAndre { rain = rain },
        nameof(WeekFourteenGenericNpc) => new WeekFourteenGenericNpc
        {
            kiro = m_kiroPlayer.Object, m_kiroSprite = Cue.Face("Kiro", Mood.Surprised),
            m_kiroConversation = cue.Talk("m_kiroConversation"), m_afterKiroConversation = cue.Talk("m_afterKiroConversation"),
            thirdQuiz = cue.Quiz("thirdQuiz"), m_finalConversation = cue.Talk("m_finalConversation"), onFinish = ActiveLightnings,
        },
        nameof(GenericNPCBehaviorWeekFourteenPedro) => new GenericNPCBehaviorWeekFourteenPedro
        {
            _kiro = m_kiroPlayer, _rain = rain, wakesJesus = cue.Talk("wakesJesus"),
            _clouds = clouds, _bigCloud = bigClouds, _cloud = wisp, _bigcloudChange = wisp,
            kiroGoal = cue.Place(KiroGoal).X, goal = cue.Place(PeterGoal).X,
        },
        nameof(GenericFinalNPCForuteen) => new GenericFinalNPCForuteen(),
        _ => null,
    };

    internal override void Dress(Scene scene, LevelMap map)
    {
        DeactiveLightnings();
        sky.Add(_bgCloud);
        sky.Add(clouds);
        sky.Add(bigClouds);
        rain.Add(new WithRain { Begins = Begin, Ends = End });
        scene.Add(sky, new SceneObject("Lightnings") { _Lightnings }, rain, Tempest.SoundOf(rain), LongShip.On(map, Mast, () => rain.Active ? 1 : 0));
    }

    /// <summary>The storm's sound goes on, and people stay where they are.</summary>
    protected override void OnNpcCollision(NpcBehaviour npc) => npc.Run(() =>
    {
        HudManager.Instance.HandleRunning();
        if (npc.Object.Find<BoxCollider>() is BoxCollider box) box.Object.Remove(box);
        m_kiroPlayer.OnNPCFinishTalk();
    }, AnswerQuestion);

    void Begin()
    {
        sky.Active = true;
        ChangeBg(1);
        Tempesteffect();
    }

    void End()
    {
        ChangeBg(0);
        DeactiveLightnings();
    }

    static void Show(SceneObject[] all, bool active)
    {
        foreach (SceneObject it in all) it.Active = active;
    }
}

/// <summary>What else happens when it begins to rain, and when it stops.</summary>
sealed class WithRain : Component
{
    public required Action Begins, Ends;

    protected override void OnEnabled() => Begins();

    protected override void OnDisabled() => Ends();
}
