using Kelmo.Benchmarks;

// Measures what a child would feel: waiting, stuttering, a hot machine. Each time stands beside that of a bare program on
// the same libraries, measured in the same run. Names of parts (start sprites screens storm play memory) measure only these.
// On a machine without a screen: SDL_AUDIO_DRIVER=dummy xvfb-run -a -s "-screen 0 1280x720x24 -noreset" Kelmo.Benchmarks
// There the processor plays OpenGL; with LP_NUM_THREADS=0 its times are the same in every run, however busy the machine is.
// "adventure 41 42" tells how long a child plays in these weeks, and how long it listens; it needs no screen.
// "watch film 41" saves the story of a week as sheets of pictures with their words, "watch adventure 41 42" and "watch lesson pt 41"
// those of the games; it needs no screen.
// "sound" tells how loud the music and the voice of each game are, "sound jonah-boxes" of one; it needs no screen either.
// "stutter" plays the first minute of each game, "stutter david-and-goliath" of one, and names what was painted too late.
// "work" tells how long the processor works for a frame in each game's menu and play, the ten dearest first, "work water-jump" of one;
// it needs no screen.
// "flashes" goes through all films, weeks, lessons and games and names what flashes more often than eyes can bear, "flashes film",
// "flashes lesson 10" and "flashes game card-duel" through some; it needs no screen, and saves the worst second as a sheet of pictures.
// "ways" goes from screen to screen through each game, "ways pt card-duel" in one language through one, and names what a child waits for.
NativeMemory.BeThrifty();
if (args is ["empty-window"])
{
    EmptyWindow.Show();
    return 0;
}
if (args is ["adventure", .. var weeks])
{
    Adventure.Measure(weeks);
    return 0;
}
if (args is ["watch", "film" or "adventure" or "lesson", .. var watched])
{
    Watching.Save(args[1], watched);
    return 0;
}
var sheet = new Sheet();
if (args is ["sound", .. var heard])
{
    Listening.Measure(heard, sheet);
    return sheet.Missed == 0 ? 0 : 1;
}
if (args is ["stutter", .. var seen])
{
    Stutter.Measure(seen, sheet);
    return sheet.Missed == 0 ? 0 : 1;
}
if (args is ["work", .. var drawn])
{
    Work.Measure(drawn, sheet);
    return sheet.Missed == 0 ? 0 : 1;
}
if (args is ["flashes", .. var lit])
{
    Flashing.Measure(lit, sheet);
    return sheet.Missed == 0 ? 0 : 1;
}
if (args is ["ways", .. var chosen])
{
    Ways.Measure(chosen, sheet);
    return sheet.Missed == 0 ? 0 : 1;
}
bool Wants(string part) => args.Length == 0 || args.Contains(part);
if (Wants("start")) sheet.Add("first picture, beside an empty window", Start.TimesAnEmptyWindow(), 1.3, "times");
if (Wants("sprites"))
{
    sheet.Add("300 moving sprites beside drawing them by hand, processor", Sprites.TimesByHand(card: false), 1.2, "times");
    sheet.Add("300 moving sprites beside drawing them by hand, OpenGL", Sprites.TimesByHand(card: true), 1.2, "times");
}
if (Wants("screens"))
{
    using (var people = new Screening(People.Build))
    {
        sheet.Add("a screen with 10 people opens", people.Times.Openings[^1].Took, 300, "ms");
        sheet.Add("10 breathing people at rest", people.ProcessorShare(seconds: 5), 0.4, "cores");
    }
    using var still = new Screening(People.Ground);
    sheet.Add("a still screen", still.ProcessorShare(seconds: 5), 0.05, "cores");
}
if (Wants("storm"))
{
    using var storm = new Screening(Storm.Build);
    storm.Run(seconds: 10);                                           // until the leaning boats are kept as images
    sheet.Add("work for a frame of a storm at sea", storm.WorkInFrame(seconds: 10), 14, "ms");
}
if (Wants("play"))
{
    TimeSheet play = Games.PlayOne();
    sheet.Add("95 of 100 frames of play", TimeSheet.Part(play.Frames, 0.95), 16, "ms");
    sheet.Add("longest frame of play after a screen's first second", play.Longest, 33, "ms");
}
if (Wants("memory"))
{
    var (thirty, hundred) = Games.MostMemory();
    sheet.Add("most memory during 30 games", thirty, 300, "MiB");
    sheet.Add("most memory during 100 games", hundred, 300, "MiB");
}
return sheet.Missed == 0 ? 0 : 1;
