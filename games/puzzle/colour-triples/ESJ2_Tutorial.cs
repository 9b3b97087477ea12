namespace Kelmo.Games.SauloJesus2;

/// <summary>Two pages: what three of a colour bring, and what the two buttons do.</summary>
sealed class ESJ2_Tutorial : PageTurner
{
    const float Size = 1.15f, Step = Pictures.Cell * Size;

    public static SceneObject Build(Action close)
    {
        var turner = new ESJ2_Tutorial { AtEnd = close };
        turner.m_panels =
        [
            new TutorialPage(turner, Texts.Get("three"), TutorialPage.Window(new Prop(Street), Three())),
            new TutorialPage(turner, Texts.Get("buttons"), TutorialPage.Window(new Prop(Street), Buttons())),
        ];
        return new SceneObject("Tutorial", active: false) { Ui.Dimmed(), turner, turner.m_panels };
    }

    static Picture Street => Scenery.VillageStreet;

    /// <summary>The third one comes: across in one place, upright in the other. All three light up and stay there, and the cover beside them leaves.</summary>
    static SceneObject Three()
    {
        const float Low = -64, Left = -330, Upright = -76;
        SceneObject[] across = [.. Enumerable.Range(0, 3).Select(i => Pane(SignedColour.Red, Left + i * Step, Low))],
            upright = [.. Enumerable.Range(0, 3).Select(i => Pane(SignedColour.Yellow, Upright, Low - 10 + i * Step))];
        SceneObject[] lights = [.. across.Concat(upright).Select(pane => new Prop(Pictures.Rays, pane.Position, scale: 0.6f))];
        Picture cover = Pen.Draw(pen => pen.Fill(Shape.Box(-50, -44, 100, 88, 8), Mix(Denim, Plum, 0.5f), 5));
        SceneObject[] covers = [.. new[] { (196, 48), (300, 48), (196, -44), (300, -44) }.Select(at => new Prop(cover, at))];
        SceneObject all = new("Three")
        {
            new SceneObject("Picture", at: (248, 2))
            {
                new SceneWindow(208, 180, new Prop(ThemeBook.Of(AppConstants.Theme.saulo).StillAt(5 / 6f), scale: 0.27f)),
            },
            covers,
            TutorialPage.LeadsTo((34, 0)), lights, across, upright,
        };
        all.Add(new Retold(() => Play()));
        return all;

        IEnumerator<Wait> Play()
        {
            Vector2[] goals = [across[2].Position, upright[2].Position];
            while (true)
            {
                foreach (SceneObject light in lights) light.Alpha = 0;
                foreach (SceneObject it in covers) it.Alpha = 1;
                (across[2].Position, upright[2].Position) = (goals[0] + new Vector2(0, 130), goals[1] + new Vector2(0, 90));
                foreach (var (three, goal, firstLight, cover) in new[] { (across, goals[0], 0, covers[0]), (upright, goals[1], 3, covers[3]) })
                {
                    yield return Wait.Seconds(0.4f);
                    yield return three[2].SlideTo(goal, 0.7f, Ease.InQuad);
                    for (int i = 0; i < 3; i++)
                    {
                        lights[firstLight + i].FadeTo(1, 0.25f);
                        three[i].PunchScale(new Vector2(0.25f), 0.5f);
                    }
                    yield return Wait.Seconds(0.4f);
                    yield return cover.FadeTo(0, 0.5f);
                }
                yield return Wait.Seconds(2.5f);
            }
        }
    }

    /// <summary>Each button beside the panes that it changes: one turns them, the other one swaps their ends.</summary>
    static SceneObject Buttons()
    {
        Change turn = new(x: -190, turns: true), swap = new(x: 190, turns: false);
        return new("Buttons") { turn, swap, new GuidedHand(Show) };

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            foreach (Change change in new[] { turn, swap })
            {
                yield return hand.Tap(change.Rim, change.Press);
                yield return Wait.RealSeconds(0.9f);
            }
        }
    }

    static SceneObject Pane(SignedColour colour, float x, float y) => new Prop(Pictures.Panes[colour], at: (x, y), scale: Size);

    /// <summary>A button with its sign, as in play: it shows how the three panes beside it will lie.</summary>
    sealed class Change : SceneObject
    {
        const float Sign = 0.58f;

        static readonly SignedColour[] colours = [SignedColour.Red, SignedColour.Yellow, SignedColour.Blue];

        readonly bool turns;
        readonly SceneObject[] panes = [.. colours.Select(colour => Pane(colour, 0, 0))],
            signs = [.. colours.Select(colour => new Prop(Pictures.Panes[colour], scale: Sign))];

        readonly SceneObject arrows = new Prop(Pictures.Swapping);

        /// <summary>Where the first pane is, seen from the middle one; the third is on the other side.</summary>
        Vector2 first = new(0, -1);

        public Change(float x, bool turns) : base(turns ? "Turn" : "Swap", at: (x, 0))
        {
            this.turns = turns;
            arrows.Active = !turns;
            Add(new SceneObject("Button", at: (-112, 0), scale: 1.1f)
            {
                new Prop(turns ? SignButton.Look(Pictures.DrawTurning, Apricot, radius: 61) : SignButton.Look(_ => { }, Lilac, radius: 61)),
                new SceneObject("Sign", at: (0, 4)) { arrows, signs }, Rim,
            });
            Add(new SceneObject("Panes", at: (82, 0)) { panes });
            Lay(seconds: 0);
        }

        /// <summary>Where a finger hides no sign.</summary>
        public SceneObject Rim { get; } = new("Rim", at: (34, -36));

        Vector2 Next => turns ? new(-first.Y, first.X) : -first;

        public void Press()
        {
            first = Next;
            Lay(seconds: 0.35f);
        }

        void Lay(float seconds)
        {
            for (int i = 0; i < panes.Length; i++)
            {
                panes[i].SlideTo(first * (1 - i) * Step, seconds, Ease.OutQuad).InRealTime();
                signs[i].Position = Next * (1 - i) * Pictures.Cell * Sign;
            }
        }
    }
}
