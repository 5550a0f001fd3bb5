using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class TutorialProgress() : ProgressSection<TutorialModel>(ProgressType.Tutorial), ITutorialProgress;
