using Kelmo.Films;

namespace Brotevo;

/// <summary>The people of a level. Nobody can run past them without a word: they are met as soon as Kiro comes near.</summary>
static class People
{
    const float Before = 2.8f, High = 16, Apart = 92, ApartFromLeader = 128, LeaderSize = 1.2f, CrownInBed = 30;

    static readonly Vector2 onBed = new(45, 76), pillowBelowHead = new(48, 0);

    static readonly Picture bed = Pen.Draw(Things.Bed);

    /// <summary>The talk with the last one ends the level.</summary>
    /// <param name="special">Makes those of whom week.json says what they are.</param>
    public static SceneObject Make(Cue cue, Func<Cue, NpcBehaviour?> special, int number, Vector2 foot)
    {
        WeekFile file = cue.File;
        Talker person = cue.Person;
        bool isLast = number == file.People.Length - 1;
        var talks = new Animator { { "Falando", new Motion(1, (_, _) => { }).Again() } };
        NpcBehaviour npc = person.Is is null ? isLast ? new GenericFinalNPCBehaviour() : new GenericNPCBehaviour()
            : special(cue) ?? throw new FormatException($"This week's manager doesn't know a {person.Is}");
        npc.Name = person.Name.Now;
        npc.NpcSprite = Wardrobe.Face(person.Figure);
        npc.MeetingPlace = MeetingPlace(cue.Map, foot);
        if (npc is GenericNPCBehaviour generic)
        {
            generic.m_animator = talks;
            generic.IntroductionConversation = cue.Said("hello", person.Hello);
            generic.PosIntro = cue.Said("tells", person.Tells);
            generic.FirstQuiz = file.Quiz(person, person.Asks);
            generic.PosQuizOne = cue.Said("then", person.Then);
            generic.SecondQuiz = file.Quiz(person, person.AsksToo);
            generic.EndingConversation = cue.Said("goodbye", person.Goodbye);
        }
        bool isLeader = person.Leads == person.Figure;
        var look = new SceneObject("Look", scale: LevelScene.Pixel * person.Size * (isLeader ? LeaderSize : 1), order: isLeader ? 0 : -1) { talks };
        bool IsShown(string figure) => Moment.Shows(figure, foot, file, cue.Map);
        if (IsShown(person.Figure))                                   // he plays in a moment, and is drawn there
        {
            look.Name = "Voice";
            npc.FaceNow = () => Moment.MoodOf(npc) == Mood.Sad ? Wardrobe.Face(person.Figure, Mood.Sad) : null;
        }
        else if (Wardrobe.Somebody(person.Figure) is Figure speaker)
        {
            var body = new FigureView(speaker, Doing(person.Does)) { FacesLeft = true, TalksWhile = IsSpeaking, Also = [Gesture.Idle] };
            look.Add(body);
            if (person.Does is not null && !person.GoesOn) look.Add(new TurnsToKiro { npc = npc, body = body });
        }
        else look.Add(new AnimalView((Animal)Wardrobe.Somebody(person.Figure)) { FacesLeft = true });
        float x = 0;
        string before = person.Figure;
        foreach (string name in person.With.Where(name => !IsShown(name)))
        {
            bool sleeps = Doing(person.Does) == Gesture.Sleep, leads = name == person.Leads;
            x += leads || before == person.Leads ? ApartFromLeader : Apart;
            if (leads && sleeps) x += CrownInBed;
            var friend = new FigureView((Figure)Wardrobe.Somebody(name), Doing(person.Does)) { FacesLeft = true };
            Vector2 place = new(x, 0);
            if (sleeps)                                                  // who sleeps on while the other one talks lies in a bed
            {
                look.Add(new SceneObject("Bed", place + pillowBelowHead, order: -3) { new Image(bed) });
                place += onBed;
            }
            look.Add(new SceneObject(name, place, leads && !sleeps ? LeaderSize : 1, order: leads ? 1 : -2) { friend });
            before = name;
        }
        return new SceneObject(person.Figure, foot)
        {
            npc,
            look,
            Ear(cue.Map, foot),
        };

        bool IsSpeaking() => npc.SpeaksHimself && (talks.GetBool("Falando") || (npc is ScriptedNpc && npc.State != NpcBehaviour.NPCstates.None && TextWriter.Typing));
    }

    /// <summary>He is heard from all planks above, but not through the earth over a cave.</summary>
    static SceneObject Ear(LevelMap map, Vector2 foot)
    {
        int x = (int)(foot.X - Before), high = 2;
        while (high < High && map[x, (int)foot.Y + high] != Sign.Ground) high++;
        return new("Ear", at: (-Before, high / 2f), tag: Tags.NPC_TAG, layer: Layers.Still) { new BoxCollider(new Vector2(0.5f, high)) };
    }

    /// <summary>Right before him, where he sees Kiro; nearer if there is a wall or a pit.</summary>
    static Vector2 MeetingPlace(LevelMap map, Vector2 foot)
    {
        for (int x = (int)(foot.X - Before + 0.3f); x < (int)foot.X; x++)
            if (map.Floor(x, (int)foot.Y + 1) is int y && MathF.Abs(y - foot.Y) <= 1 && map.IsSolid(x, y - 1)) return new Vector2(x + 0.5f, y);
        return foot - Vector2.UnitX;
    }

    static Gesture Doing(string? name) =>
        name is null ? Gesture.Idle : typeof(Gesture).GetField(name)?.GetValue(null) as Gesture ?? throw new FormatException($"Nobody knows how to {name}");
}

/// <summary>Who was busy looks up when Kiro comes.</summary>
sealed class TurnsToKiro : Component
{
    public required NpcBehaviour npc;

    public required FigureView body;

    protected override void OnFrame()
    {
        if (npc.State == NpcBehaviour.NPCstates.None) return;
        body.Do(Gesture.Idle);
        Enabled = false;
    }
}
