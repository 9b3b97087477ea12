/*
 * Lists the 52 weeks of the game and reads the files of each. An entry ties a week's number to its
 * scene's name and to the functions that make its laboratory and its manager. Playable narrows the
 * list to the weeks that have a manager and a week.json inside the assembly, and Chosen picks from
 * those by the number selected in AppController, or else takes the first. For the week in hand,
 * Read puts together week.json, the theme's questions and things and the texts of the moments,
 * while ReadLevel gives the rows of the level with its ready ways laid out.
 */
namespace Brotevo;

/// <summary>A week's classes. A week can be played as soon as its folder lies in "weeks" and it has a manager here.</summary>
sealed record Week(int Number, string Scene, Func<WeekLaboratory> Laboratory, Func<BaseGameManager>? Manager = null)
{
    /// <summary>
    /// The entries hold functions and not objects, so building this list makes no laboratory and no
    /// manager, and each call of a function gives a new one. The order matters: Playable keeps it,
    /// and its first entry is what Chosen falls back on. The scene names are plain text that the
    /// compiler can't check, so their spelling has to be kept exactly, also where it differs from
    /// that of the number.
    /// </summary>
    public static readonly IReadOnlyList<Week> All =
    [
        new(1, "ClassOneGameScene", () => new WeekOneLaboratory(), () => new ClassOneGameManager()),
        new(2, "ClassTwoGameScene", () => new WeekTwoLaboratory(), () => new WeekTwoGameManager()),
        new(3, "ClassThreeGameScene", () => new WeekThreeLaboratory(), () => new WeekThreeGameManager()),
        new(4, "ClassFourGameScene", () => new WeekFourLaboratory(), () => new WeekFourGameManager()),
        new(5, "ClassFiveGameScene", () => new WeekFiveLaboratory(), () => new WeekFiveGameManager()),
        new(6, "ClassSixGameScene", () => new WeekSixLaboratory(), () => new ClassSixGameManager()),
        new(7, "ClassSevenGameScene", () => new WeekSevenLaboratory(), () => new ClassSevenGameManager()),
        new(8, "ClassEightGameScene", () => new WeekEightLaboratory(), () => new ClassEightGameManager()),
        new(9, "ClassNineGameScene", () => new WeekNineLaboratory(), () => new WeekNineGameManager()),
        new(10, "ClassTenGameScene", () => new WeekTeenLaboratory(), () => new WeekTenGameManager()),
        new(11, "ClassElevenGameScene", () => new WeekElevenLaboratory(), () => new WeekElevenGameManager()),
        new(12, "ClassTwelveGameScene", () => new WeekTwelveLaboratory(), () => new WeekTwelveGameManager()),
        new(13, "ClassThriteenGameScene", () => new WeekThriteenLaboratory(), () => new WeekThirteenGameManager()),
        new(14, "ClassFourteenGameScene", () => new WeekFourteenLaboratory(), () => new WeekFourteenGameManager()),
        new(15, "ClassFifithteenGameScene", () => new WeekFifithteenLaboratory(), () => new WeekFifithteenGameManager()),
        new(16, "ClassSixteenGameScene", () => new WeekSixteenLaboratory(), () => new WeekSixteenGameManager()),
        new(17, "ClassSeventeenGameScene", () => new WeekSeventeenLaboratory(), () => new WeekSeventeemGameManager()),
        new(18, "ClassEighteenGameScene", () => new WeekEighteenLaboratory(), () => new WeekEighteenGameManager()),
        new(19, "ClassNineteenGameScene", () => new WeekNineteenLaboratory(), () => new WeekNineteenGameManager()),
        new(20, "ClassTwentyGameScene", () => new WeekTwentyLaboratory(), () => new WeekTwentyGameManager()),
        new(21, "ClassTwentyOneGameScene", () => new WeekTwentyOneLaboratory(), () => new WeekTwentyOneGameManager()),
        new(22, "ClassTwentyTwoGameScene", () => new WeekTwentyTwoLaboratory(), () => new WeekTwentyTwoGameManager()),
        new(23, "ClassTwentyThreeGameScene", () => new WeekTwentyThreeLaboratory(), () => new WeekTwentyThreeGameManager()),
        new(24, "ClassTwentyFourGameScene", () => new WeekTwentyFourLaboratory(), () => new WeekTwentyFourGameManager()),
        new(25, "ClassTwentyFiveGameScene", () => new WeekTwentyFiveLaboratory(), () => new WeekTwentyFiveGameManager()),
        new(26, "ClassTwentySixGameScene", () => new WeekTwentySixLaboratory(), () => new WeekTwentySixGameManager()),
        new(27, "ClassTwentySevenGameScene", () => new WeekTwentySevenLaboratory(), () => new WeekTwentySevenGameManager()),
        new(28, "ClassTwentyEightGameScene", () => new WeekTwentyEightLaboratory(), () => new WeekTwentyEightGameManager()),
        new(29, "ClassTwentyNineGameScene", () => new WeekTwentyNineLaboratory(), () => new WeekTwentyNineGameManager()),
        new(30, "ClassThirtyGameScene", () => new WeekThirtyLaboratory(), () => new WeekThirtyGameManager()),
        new(31, "ClassThirtyOneGameScene", () => new WeekThirtyOneLaboratory(), () => new WeekThirtyOneGameManager()),
        new(32, "ClassThrityTwoGameScene", () => new WeekThrityTwoLaboratory(), () => new WeekThirtyTwoGameManager()),
        new(33, "ClassThirtyThreeGameScene", () => new WeekThrityThreeLaboratory(), () => new WeekThirtyThreeGameManager()),
        new(34, "ClassThirtyFourGameScene", () => new WeekThirtyFourLaboratory(), () => new WeekThirtyFourGameManager()),
        new(35, "ClassThirtyFiveGameScene", () => new WeekThirtyFiveLaboratory(), () => new WeekThirtyFiveGameManager()),
        new(36, "ClassThirtySixGameScene", () => new WeekThirtySixLaboratory(), () => new WeekThirtySixGameManager()),
        new(37, "ClassThirtySevenGameScene", () => new WeekThirtySevenLaboratory(), () => new WeekThirtySevenGameManager()),
        new(38, "ClassThirtyEightGameScene", () => new WeekThrityEightLaboratory(), () => new WeekThirtyEightGameManager()),
        new(39, "ClassThirtyNineGameScene", () => new WeekThrityNineLaboratory(), () => new WeekThirtyNineGameManager()),
        new(40, "ClassFortyGameScene", () => new WeekFortyLaboratory(), () => new WeekFortyGameManager()),
        new(41, "ClassFortyOneGameScene", () => new WeekFortyOneLaboratory(), () => new WeekFortyOneGameManager()),
        new(42, "ClassFortyTwoGameScene", () => new WeekFortyTwoLaboratory(), () => new WeekFortyTwoGameManager()),
        new(43, "ClassFortyThreeGameScene", () => new WeekFortyThreeLaboratory(), () => new WeekFortyThreeGameManager()),
        new(44, "ClassFortyFourGameScene", () => new WeekFortyFourLaboratory(), () => new WeekFortyFourGameManager()),
        new(45, "ClassFortyFiveGameScene", () => new WeekFortyFiveLaboratory(), () => new WeekFortyFiveGameManager()),
        new(46, "ClassFortySixGameScene", () => new WeekFortySixLaboratory(), () => new WeekFortySixGameManager()),
        new(47, "ClassFortySevenGameScene", () => new WeekFortySevenLaboratory(), () => new WeekFortySevenGameManager()),
        new(48, "ClassFortyEightGameScene", () => new WeekFortyEightLaboratory(), () => new WeekFortyEightGameManager()),
        new(49, "ClassFortyNineGameScene", () => new WeekFortyNineLaboratory(), () => new WeekFortyNineGameManager()),
        new(50, "ClassFiftyGameScene", () => new WeekFiftyLaboratory(), () => new WeekFifityGameManager()),
        new(51, "ClassFiftyOneGameScene", () => new WeekFiftyOneLaboratory(), () => new WeekFifityOneGameManager()),
        new(52, "ClassFiftyTwoGameScene", () => new WeekFiftyTwoLaboratory(), () => new WeekFifityTwoGameManager()),
    ];

    /// <summary>
    /// Worked out at the first use and then kept, since what lies in the assembly doesn't change
    /// while the program runs. A week with a manager but without its file is left out silently, so
    /// an unfinished week can stay in the list above.
    /// </summary>
    static readonly Lazy<Week[]> playable = new(() =>
        [.. All.Where(week => week.Manager is not null && HasFile(week))]);

    /// <summary>
    /// Asks the assembly for the embedded file without opening it; the answer is null if there is
    /// none of that name. For week 3 the name is the adventure's folder followed by
    /// "/weeks/3/week.json", and capital and small letters count. Only week.json is looked for:
    /// whether level.txt and the moments' texts are there shows when they are read.
    /// </summary>
    static bool HasFile(Week week) => typeof(Week).Assembly.GetManifestResourceInfo($"{Adventure.Folder}/{week.Folder}week.json") is not null;

    /// <summary>Those that have a level.</summary>
    public static IReadOnlyList<Week> Playable => playable.Value;

    /// <summary>The one that was chosen on the map. Who came another way plays the first one that there is.</summary>
    public static Week Chosen => Playable.FirstOrDefault(week => week.Number == (int)AppController.SELECTED_WEEK) ?? Playable[0];

    /// <summary>
    /// Nothing is kept here: each call reads week.json and the moments' texts again and returns a
    /// new record. Who needs the week more than once should hold on to the result.
    /// </summary>
    public WeekFile Read()
    {
        // This has to come first, because the signs in this file tell which moments are to be
        // read.
        WeekFile file = Files.Json<WeekFile>(Folder + "week.json");
        // The week's number serves as the theme's number. The cast doesn't check whether the enum
        // has such a value, so the two numberings must stay in step.
        ThemeBook theme = ThemeBook.Of((AppConstants.Theme)Number);
        // The copy takes everything else from week.json, but these three properties are replaced,
        // even if the file has values for them. The moments come from the week's own signs and not
        // from signs.json. Distinct is needed because several letters may mean the same moment,
        // and ToDictionary throws on a second equal key. A moment named "storm" in week 3 would be
        // read from "weeks/3/storm.txt" and stand under "storm".
        return file with
        {
            Questions = theme.Questions,
            Things = theme.Things,
            Moments = file.Signs.Values.Where(Moment.IsMeant).Select(Moment.FileOf).Distinct()
                .ToDictionary(name => name, name => MomentFile.Read($"{Folder}{name}.txt", Files.Text($"{Folder}{name}.txt"))),
        };
    }

    /// <summary>
    /// Lines that begin with "ways:" are replaced by the rows of their pieces, so the result can
    /// have more rows than the file. An unknown piece throws a FormatException here, before
    /// anything of the level is built.
    /// </summary>
    public string[] ReadLevel() => ReadyWays.Lay(Files.Lines(Folder + "level.txt"));

    /// <summary>
    /// A new reader at each use, so the record itself holds no open files or other state.
    /// </summary>
    static GameFiles Files => new(Adventure.Folder);

    /// <summary>
    /// Ends with a slash, so that a file's name can be put right behind it, and begins below the
    /// adventure's folder, which GameFiles gets separately and HasFile puts in front itself.
    /// </summary>
    string Folder => $"weeks/{Number}/";
}
